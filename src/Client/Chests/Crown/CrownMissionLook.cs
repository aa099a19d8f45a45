using Engine;

namespace ZarnGame.Client;

/// <summary>What the player's pass changes about crown chests.</summary>
internal static class CrownMissionLook
{
    /// <summary>The player's pass lets every hero's damage count.</summary>
    public static bool EveryHeroCounts => Subscription_CrownChestMissionIgnoreCharGOP.IsHeldBy(Player);

    public static void ShowPrivilege(List<SceneObject> marks)
    {
        var player = Player;
        foreach (var mark in marks) mark.Active = Subscription_DoubleCrownChestRewardGOP.IsHeldBy(player);
    }
}
