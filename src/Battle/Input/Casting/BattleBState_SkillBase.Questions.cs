namespace ZarnGame.Battle;

// What the board alone can't answer.
public abstract partial class BattleBState_SkillBase
{
    /// <returns>Whether the player confirmed the use; <c>null</c> if they did something else meanwhile.</returns>
    protected Task<bool?> Ask(IUICardCommand command) => bottomArea.question.Ask(Card, CardInput, Panel.Executor.ownPlayer, command);

    /// <summary>Closes this step's popup, then continues. Also continues if it is closed already, but not if the step was left meanwhile.</summary>
    protected void CloseThen<T>(Action then) where T : UIPopupBase
    {
        if (OverlapUIManager.Instance.ClosePopupDirectly<T>(GoOn) is null) GoOn();

        void GoOn()
        {
            if (bottomArea.currentState == battleState) then();
        }
    }

    /// <summary>Opens the list of players.</summary>
    /// <param name="choose">Gets the chosen player's index.</param>
    /// <param name="cancel">Called when the list is closed without a choice.</param>
    protected void AskWhoIsMeant(List<PlayerBase> players, string title, Action<int> choose, Action? cancel = null)
    {
        if (OverlapUIManager.Instance.PopupDirectly<PlayerSelectPanelGai>(battleUseBlackPanel: true) is not { } popup) return;
        var isChosen = false;
        popup.SetData(
            players, Panel.Executor.ownPlayer, title,
            index =>
            {
                isChosen = true;
                CloseThen<PlayerSelectPanelGai>(() => choose(index));
            },
            index =>
            {
                if (index < 0 && !isChosen && bottomArea.currentState == battleState) cancel?.Invoke();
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
            && MapDistanceComputer.isViablePosition(model.mapData, caster.Place, caster.currentDirection, Card.GetDistance(), player.Place);
    }
}
