namespace ZarnGame.Client;

/// <summary>Stands in for the server's conclusion after a tutorial battle on this device, so that its result has a chest to show.</summary>
internal static class TutorialConclusion
{
    /// <returns><c>null</c> if the battle gives nothing.</returns>
    public static FinishBattleEvent? Of(ClientBattleControllerBase battle, GameOverDA end)
    {
        var account = Player.playerDBEntity!;
        if (end.winnerRace != battle.GetSelfPlayerBase()?.info.belongRace && account.tutorialType != TutorialFightsPopup.TutorialType) return null;

        var chest = new ChestDBEntity
        {
            PlayerKey = account.PlayerKey,
            ChestTypeID = (battle as ClientTutorialFakeBattleController)?.ChestType ?? TutorialCheatGOPBase.LaterChestType,
            obtainFromType = EChestObtainFromType.Special,
        };
        var items = new BattleConclusionContainer();
        items.AddItem(new BattleConclusion_Chest { chestStatus = EAfterBattleChestStatus.WinnerChest_Normal, chestList = [chest] });
        if (battle is ClientTutorialFakeBattleController_NewQuib_Battle_AI)
        {
            var change = new PlayerELOChange
            {
                playerId = account.PlayerKey, afterElo = 1, eloChange = 1, originHighestElo = 1, battleResult = EBattleResult.Win,
            };
            items.AddItem(new BattleConclusion_ELO { eloTable = { [account.PlayerKey] = change } });
        }
        return new(items);
    }
}
