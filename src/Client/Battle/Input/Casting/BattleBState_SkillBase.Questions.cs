namespace ZarnGame;

// What the board alone can't answer.
public abstract partial class BattleBState_SkillBase
{
    /// <returns>Whether the player wants to use the card so; none when he did something else meanwhile.</returns>
    protected Task<bool?> Ask(IUICardCommand command) => bottomArea.question.Ask(Card, CardInput, Panel.Executor.ownPlayer, command);

    /// <param name="choose">Told who is meant; whoever closes the list goes back a step.</param>
    protected void AskWhoIsMeant(List<PlayerBase> players, string title, Action<int> choose)
    {
        if (OverlapUIManager.Instance.PopupDirectly<PlayerSelectPanelGai>(battleUseBlackPanel: true) is not { } popup) return;
        var isChosen = false;
        popup.SetData(
            players, Panel.Executor.ownPlayer, title,
            index =>
            {
                isChosen = true;
                OverlapUIManager.Instance.ClosePopupDirectly<PlayerSelectPanelGai>(() => choose(index));
            },
            index =>
            {
                if (index < 0 && !isChosen) GoBackUnlessLesson();
            },
            errors: null, isTwoStepMode: true, chooseAgain: null);
    }

    /// <summary>Lessons ask what was chosen.</summary>
    protected static void KeepForLesson(int choice)
    {
        if (IsTutorialNow) ClientDataController.Instance.clientLocalData.Tutorial_Spec_State = choice;
    }

    protected bool IsInReach(PlayerBase player)
    {
        var model = Battle.runtimeModel;
        return model.getPlayer(CardInput.casterIndex) is { } caster
            && MapDistanceComputer.isViablePosition(model.mapData, caster.Place, EDirection.Middle, Card.GetDistance(), player.Place);
    }
}
