/*
 * Represents the CrownChestIgnoreChar privilege; IsHeldBy runs the inherited check on a new
 * instance and reduces its result to yes or no.
 */
namespace ZarnGame;

/// <summary>Every character counts for the crown.</summary>
public class Subscription_CrownChestMissionIgnoreCharGOP() : Subscription_BaseGOP("CrownChestIgnoreChar")
{
    public static bool IsHeldBy(PlayerData playerData) => new Subscription_CrownChestMissionIgnoreCharGOP().check(playerData).IsGeneralSuccsess();
}
