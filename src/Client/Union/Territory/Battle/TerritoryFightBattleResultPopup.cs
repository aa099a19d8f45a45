using Engine;

namespace ZarnGame.Client;

/// <summary>Closes a territory battle: besides the usual result, what both players have brought their unions.</summary>
[ResultOf(EGameMode.UnionTerritoryFight)]
public class TerritoryFightBattleResultPopup : BattleResultPopup
{
    [Part] public TerritoryStageLabel stageLabel = null!;
    [Part] public TerritoryBattleConclusionUI leftUI = null!;
    [Part] public TerritoryBattleConclusionUI rightUI = null!;

    public override void Init(ClientBattleControllerBase controller, GameOverDA? gameOverDA)
    {
        base.Init(controller, gameOverDA);
        selfInfo.HideRating();
        stageLabel.Object.Active = leftUI.Object.Active = rightUI.Object.Active = false;
    }

    public override void OnClick_BackToMenu()
    {
        Bridge.FinishBattlePreTo();
        Bridge.FinishBattle(this, RefreshWar, showMainImmediately: isRecconnectControllerCalled);
    }

    protected override void ShowReward(FinishBattleEvent? finish)
    {
        if (!alreadyShowReward && finish.Item<BattleConclusion_UnionTerritory>() is { } item)
        {
            stageLabel.SetStageUI(item.stageExcelId);
            foreach (var (playerKey, conclusion) in item.conclusionData) (playerKey == Player.playerDBEntity?.PlayerKey ? leftUI : rightUI).SetData(conclusion);
        }

        base.ShowReward(finish);
    }

    /// <summary>The screens from before the battle are back: the stage's popup over the map, or over the union's tab.</summary>
    private static void RefreshWar()
    {
        var screens = Screens;
        if (screens.currentPopup is TerritoryObjectPopup stage) stage.OnClick_Close();
        if (screens.currentPanel is TerritoryFightPanel map) map.Refresh();
        else if (World.Current.FindComponent<UnionTerritoryFightSubPanel>() is { Object.ActiveInHierarchy: true } tab) tab.RefreshData();
    }
}
