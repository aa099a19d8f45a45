/*
 * Tells device kinds apart; TotalAssetBundleVersion also writes the member names as text, so
 * renaming one makes stored lists unreadable.
 */
namespace ZarnGame;

public enum MorviaDeviceType
{
    None = 0,
    Android = 1,
    iOS = 2,
}
