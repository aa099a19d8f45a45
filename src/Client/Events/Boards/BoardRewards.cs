namespace ZarnGame.Client;

internal static class BoardRewards
{
    /// <summary>Gives the client's copy of the player what a board has paid. The lobby animates it, and its prompt opens the chests.</summary>
    public static void Apply(FinalRewardData? rewards, List<ChestDBEntity>? chests)
    {
        var (player, lobby) = (Player, Screens.GetPanel<MainPanel>());
        player.AddChests(chests?.Where(static chest => chest.ActiveStatus == EChestActiveStatus.IsOpening));
        lobby.SaveFadeInChest(chests?.FindAll(static chest => chest.ActiveStatus == EChestActiveStatus.Cycle_Idle) ?? []);
        lobby.StoreFinalReward(rewards);
        lobby.ApplyStoredRewards();
        TutorialRuntimeManager.StaticRecheckTutorial();
    }
}
