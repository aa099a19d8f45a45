namespace ZarnGame.Client;

/// <summary>Sets the current popup's state to the first parameter.</summary>
public class Tutorial_SetPopupState : Tutorial_SubFunctionBase
{
    public override void RunFunctions(string param1, string param2, string param3, List<TutorialActionData> triggerActions)
    {
        base.RunFunctions(param1, param2, param3, triggerActions);
        if (TutorialActions.Integer(param1) is { } state && Screens.currentPopup is { } popup) popup.popupState = state;
    }
}
