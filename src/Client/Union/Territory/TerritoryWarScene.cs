namespace ZarnGame.Client;

/// <summary>The territory war on its last day: the union's tab, the map, a stage, the rewards, and the tab after the war.</summary>
public sealed class TerritoryWarScene : InterfaceScene
{
    private static readonly DateTime Saturday = new(2026, 1, 3, 15, 0, 0);

    protected override void BuildScreens()
    {
        LogIn(AccountStage.Veteran, Saturday);
        var union = Manager.ShowPanel<UnionPanel>();
        union.OpenPanelNew(EUnionSubType.TerritoryFight);
        var tab = (UnionTerritoryFightSubPanel)union.CurrentSubPanel!;

        Step("Board", () => WhenFilled(tab.scoreItems, static goals => goals[0].OnClick_Popup()));
        Step("Map", () => Alone(tab.OnClick_Territory));
        Step("Stage", () => WhenFilled(Manager.GetPanel<TerritoryFightPanel>().storedTerritory, static lands => lands[2].OnClick_ShowObjectPopup()));
        Step("Rank rewards", () => Alone(tab.OnClick_RewardInformation));
        Step("Goal rewards", () => Alone(tab.OnClick_BasicRewardInformation));
        Step("Rules", () => Alone(Manager.GetPanel<TerritoryFightPanel>().OnClick_EventInformation));
        Step("Over", () => Alone(() =>
        {
            TimeControl.SetServerDatetime(Saturday.AddDays(1));
            Manager.ShowPanel<UnionPanel>();
        }));
        Step("Claim", () => WhenFilled(tab.rewardRows, static rows =>
        {
            var controller = TerritoryController.Instance;
            var stageKey = controller.selfUnionStageRecords!.MinBy(static stage => (uint)stage.Value.rank).Key;
            controller.playerStageReward![stageKey] = new() { canReceiveRankReward = true };
            rows[0].SetData(controller, stageKey);
        }));
    }

    /// <summary>A window that opens on a later step runs the earlier ones before the server has answered.</summary>
    private static void WhenFilled<T>(List<T> views, Action<List<T>> use)
    {
        if (views.Count > 0) use(views);
    }

    private void Alone(Action open)
    {
        Manager.ClearPopUp();
        open();
    }
}
