/*
 * Says what a PanelControlDA announces; GameStart is sent at every player's turn start, not just
 * the first.
 */
namespace ZarnGame;

public enum ControlPanelType
{
    GameOver = 0,
    DicewrightActiveStart = 1,
    DicewrightActiveEnd = 2,
    GameStart = 3,
}
