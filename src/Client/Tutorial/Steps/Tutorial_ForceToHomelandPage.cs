namespace ZarnGame.Client;

/// <summary>Opens the collection on its homeland chooser, and sets the panel's state to 1.</summary>
public class Tutorial_ForceToHomelandPage : Tutorial_SubFunctionBase
{
    public override void RunFunctions(string param1, string param2, string param3, List<TutorialActionData> triggerActions)
    {
        base.RunFunctions(param1, param2, param3, triggerActions);
        ClientDataController.Instance.clientLocalData.tempFlagTable[NewCardDeckPanel.CardPageTempFlag] = "false";
        var panel = Screens.ShowPanel<NewCardDeckPanel>();
        panel.ShowOtherPage(0);
        panel.otherSubPanel.OnClick_Homeland();
        panel.tutorailPanelState = 1;
    }
}
