using Engine;

namespace ZarnGame.Battle;

/// <summary>Asks how many steps a card shall let a player go. The caller closes it.</summary>
public class StepControlPanelGai : UIPopupBase
{
    private const int None = 0;

    /// <summary>The button at place 0 stands for one step.</summary>
    [Part] public List<SceneObject> steps = [];

    /// <summary>Lies around the chosen step.</summary>
    public Image? selectFrame;
    [Part] public ButtonAnimationComponent useBtn = null!;
    [Part] public AimedCardView cardView = null!;
    [Part] public Text descText = null!;
    private Action<int>? Del_ConfirmAndCancel;
    private Action<int>? Del_OnChooseStep;
    [NotCopied] private int selectedStep;
    [NotCopied] private bool isTwoStepMode;

    /// <summary>Clicks beside it belong to the board, where the player looks where each throw leads.</summary>
    public override bool AutoHideByBlackBackground => false;

    /// <param name="currentCard">A card that offers only some numbers.</param>
    /// <param name="confirmAndCancel">Receives the step, or -1.</param>
    /// <param name="chooseStep">Receives each highlighted step, and -1 at the end.</param>
    /// <param name="isTwoStepMode">A press selects a step and a button confirms.</param>
    public void SetData(string description, AbstractZarnCardBase? currentCard, Action<int>? confirmAndCancel, Action<int>? chooseStep, bool isTwoStepMode)
    {
        descText.Content = description;
        Del_ConfirmAndCancel = confirmAndCancel;
        Del_OnChooseStep = chooseStep;
        this.isTwoStepMode = isTwoStepMode;
        useBtn.Object.Active = isTwoStepMode;
        var offered = OfferedBy(currentCard as StepCardBase);
        selectedStep = offered.DefaultIfEmpty(None).Min();
        if (isTwoStepMode) ShowUseBtn();
        ShowSteps(offered);
    }

    /// <summary>Each of several dice shows the chosen face, so the buttons say how far that leads.</summary>
    public void ShowTotals(int diceCount)
    {
        foreach (var (place, button) in steps.Index()) button.GetComponent<StepButton>()!.Show(place + 1, diceCount);
    }

    public void OnClick_ChooseStep(int step)
    {
        selectedStep = step;
        Del_OnChooseStep?.Invoke(step);
        if (isTwoStepMode) ShowUseBtn();
        else Del_ConfirmAndCancel?.Invoke(step);
    }

    public void OnClick_Confirm()
    {
        var chosen = selectedStep == None ? -1 : selectedStep;
        Del_OnChooseStep?.Invoke(-1);
        Del_ConfirmAndCancel?.Invoke(chosen);
    }

    public void OnClick_Cancel()
    {
        Del_ConfirmAndCancel?.Invoke(-1);
        Del_OnChooseStep?.Invoke(-1);
    }

    public override void OnPress_SmartphonePrev() => OnClick_Cancel();

    public void ShowLifeTimeMsg() => OverlapUIManager.Instance.ShowLifeTimeMessage(Localizer.GetLocalization("BattleScreen", "SelectStep"));

    protected override void OnFrameWhileShown()
    {
        if (selectFrame == null) return;
        var chosen = isTwoStepMode ? steps.ElementAtOrDefault(selectedStep - 1) : null;
        selectFrame.Object.Active = chosen != null;
        if (chosen != null) selectFrame.Transform.Position = chosen.Transform.Position;
    }

    /// <summary>A card that lists no numbers offers every face of the die that it accepts.</summary>
    private static HashSet<int> OfferedBy(StepCardBase? card)
    {
        if (card?.GetAllChooseAbleSteps() is { Count: > 0 } listed) return listed;
        var (least, most) = (GameDefinitions.Instance.BATTLE_DICE_MINVALUE, GameDefinitions.Instance.BATTLE_DICE_MAXVALUE);
        return [.. Enumerable.Range(least, most - least + 1).Where(step => card?.CheckStepIsLegal(step) ?? true)];
    }

    private void ShowUseBtn()
    {
        var isChosen = selectedStep != None;
        useBtn.SetInteractable(isChosen ? OnClick_Confirm : ShowLifeTimeMsg, interactable: true, showInteractable: isChosen);
    }

    private void ShowSteps(HashSet<int> offered)
    {
        foreach (var (place, button) in steps.Index()) button.Active = offered.Contains(place + 1);
    }
}
