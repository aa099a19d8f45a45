/*
 * Shows the result popups of both union activities with made-up battles, so that they can be seen
 * without playing. BuildScreens prepares the boss fight and shows it, and adds the territory
 * battle as a further step; both go through Show, which picks the popup by game mode.
 */
using static ZarnGame.Client.SampleResults;

namespace ZarnGame.Client;

/// <summary>The results of a boss fight and of a territory battle.</summary>
public sealed class ActivityResultsScene : InterfaceScene
{
    protected override void BuildScreens()
    {
        var boss = BattleOf(EGameMode.GuildBossFight, 1840, 0);
        var stage = UnionBossFightExcelManager.Instance.GetList()[0];
        boss.dataModel.unionBossStageID = stage.stageId;
        // IngredientGain.In counts a drop only from a player who is both an AI and dead and who
        // carries this buff. It reads the buffs by type, so the key -1 plays no part there.
        boss.dataModel.players[1].status = EPlayerStatus.Death;
        boss.dataModel.players[1].info.isAI = true;
        boss.dataModel.players[1].buffCarrier.buffDictionary[-1] = new DeathDropIngredientBuff(new() { intParam = 2 }, 0);
        boss.dataModel.players[0].ownedIngredients[stage.ingredientType] = 14;
        Show(boss, Conclusion(new BattleConclusion_UnionBattle()));

        Step("Territory", () => Show(BattleOf(EGameMode.UnionTerritoryFight, 1840, 0), Conclusion(new BattleConclusion_UnionTerritory
        {
            stageExcelId = TerritoryStageExcelManager.Instance.GetList()[0].stageId,
            conclusionData =
            {
                ["Alexandra"] = new() { earnScore = 37, unionScore = 1200, unionData = new() { Name = "Dice Rollers", IconName = UnionBadges.Names[2] } },
                ["Kenta"] = new() { earnScore = 21, unionScore = 480, unionData = new() { Name = "Night Owls", IconName = UnionBadges.Names[7] } },
            },
        })));
    }

    private void Show(FinishedBattle battle, FinishBattleEvent conclusion)
    {
        Manager.ClearPopUp();
        var popup = BattleResultPopup.Of(battle.battleSetting.gameMode);
        // The event is handed over before Init, so that it is in place when the popup fills
        // itself.
        popup.finishBattleEvent = conclusion;
        popup.Init(battle, WonBy(0));
        popup.ShowWithoutPostBar();
        popup.OnClick_Skip();
    }
}
