namespace ZarnGame;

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

        Step("Board", () => tab.scoreItems[0].OnClick_Popup());
        Step("Map", () => Alone(tab.OnClick_Territory));
        Step("Stage", () => Manager.GetPanel<TerritoryFightPanel>().storedTerritory[2].OnClick_ShowObjectPopup());
        Step("Rank rewards", () => Alone(tab.OnClick_RewardInformation));
        Step("Goal rewards", () => Alone(tab.OnClick_BasicRewardInformation));
        Step("Rules", () => Alone(Manager.GetPanel<TerritoryFightPanel>().OnClick_EventInformation));
        Step("Over", () => Alone(() =>
        {
            TimeControl.SetServerDatetime(Saturday.AddDays(1));
            Manager.ShowPanel<UnionPanel>();
        }));
        Step("Claim", () =>
        {
            var controller = TerritoryController.Instance;
            int stageKey = controller.selfUnionStageRecords!.MinBy(static stage => (uint)stage.Value.rank).Key;
            controller.playerStageReward![stageKey] = new() { canReceiveRankReward = true };
            tab.rewardRows[0].SetData(controller, stageKey);
        });
    }

    private void Alone(Action open)
    {
        Manager.ClearPopUp();
        open();
    }
}
