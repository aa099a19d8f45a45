/*
 * Lets a player be picked from a set of options. SetData builds them, stores the callbacks and
 * preselects a player; presses then go through OnClick_SelectPlayer_Inside, which keeps
 * selectedIndex. In two-step mode a press only moves the selection and the use button answers
 * through OnClick_Confirm, otherwise the press itself answers. OnFrameWhileShown keeps the frame
 * on the selected option. Confirming leaves the popup open for the caller, while cancelling closes
 * it here.
 */
using Engine;

namespace ZarnGame.Battle;

/// <summary>Asks which player a card shall hit. The caller closes it.</summary>
public class PlayerSelectPanelGai : UIPopupBase
{
    [Part] public BattlePlayerSelectOptionGai playerOptionPrefab = null!;
    [Part] public Transform optionTransform = null!;

    /// <summary>Lies around the chosen one.</summary>
    [Part] public Graphic selectFrame = null!;
    [Part] public ButtonAnimationComponent useBtn = null!;
    [Part] public SceneObject buttonsParent = null!;
    [Part] public Text titleText = null!;
    private Action<int>? Del_SelectPlayer;
    private Action<int>? Del_ChangeSelect;
    private Action? Del_DuplicatePlayerClick;
    [NotCopied] private readonly Dictionary<int, BattlePlayerSelectOptionGai> allPlayerOptions = [];
    [NotCopied] private int selectedIndex = -1;
    [NotCopied] private bool isTwoStepMode;

    /// <param name="choose">Receives the player's index.</param>
    /// <param name="changeSelect">Receives the highlighted player, and -1 at the end.</param>
    /// <param name="errors">The players who can't be chosen, with the reason.</param>
    /// <param name="isTwoStepMode">A press selects a player and a button confirms.</param>
    /// <param name="chooseAgain">Called when the selected player is pressed again.</param>
    public void SetData(
        IReadOnlyList<PlayerBase> candidates, PlayerBase asking, string cardText, Action<int>? choose, Action<int>? changeSelect,
        IReadOnlyDictionary<int, BattlePlayerSelectOption.ErrorCode>? errors, bool isTwoStepMode, Action? chooseAgain)
    {
        // Comes first, because the loop below walks the options made here. Those of an earlier
        // question are destroyed, so the popup can be filled again.
        PlayerOptions.Make(candidates, playerOptionPrefab, optionTransform, allPlayerOptions, static (option, player) => option.Init(player));
        Del_SelectPlayer = choose;
        Del_ChangeSelect = changeSelect;
        Del_DuplicatePlayerClick = chooseAgain;
        this.isTwoStepMode = isTwoStepMode;
        SetTitleText(cardText);
        foreach (var (index, option) in allPlayerOptions)
        {
            option.SetData(index == asking.playerIndex, OnClick_SelectPlayer);
            // Must follow SetData, which would hide the error and the mask again.
            if (errors is not null && errors.TryGetValue(index, out var error)) option.SetErrorText(error);
        }
        useBtn.Object.Active = buttonsParent.Active = isTwoStepMode;
        // Needs the callbacks and the mode set above. A player with any error is passed over, even
        // with NoEffect; if all have one, the result is -1 and nobody is selected.
        OnClick_SelectPlayer_Inside(PlayerOptions.FirstChoice(candidates, errors), callOnChange: false);
    }

    public void SetTitleText(string cardText) => titleText.Content = string.Format(Localizer.GetLocalization("BattlePlayerSelect", "Title"), cardText);

    public void OnClick_SelectPlayer(int playerIndex) => OnClick_SelectPlayer_Inside(playerIndex, callOnChange: true);

    public void OnClick_Confirm()
    {
        // The answer goes out first, then -1 ends the highlight.
        Del_SelectPlayer?.Invoke(selectedIndex);
        Del_ChangeSelect?.Invoke(-1);
    }

    public void OnClick_Cancel()
    {
        // The choose callback isn't called, so cancelling reaches the caller only as the -1 for
        // changeSelect.
        OverlapUIManager.Instance.ClosePopupDirectly<PlayerSelectPanelGai>();
        Del_ChangeSelect?.Invoke(-1);
    }

    public override void OnPress_SmartphonePrev() => OnClick_Cancel();

    public void ShowLifeTimeMsg() =>
        OverlapUIManager.Instance.ShowLifeTimeMessage(
            Localizer.GetLocalization(BattlePlayerSelectOptionGai.sBattlePlayerSelectCategory, "SelectAPlayerWarnText"));

    protected override void OnFrameWhileShown()
    {
        // An index of -1 finds no option, which hides the frame. The position is copied on each
        // call, so the frame follows an option that moves.
        var chosen = isTwoStepMode ? allPlayerOptions.GetValueOrDefault(selectedIndex) : null;
        selectFrame.Object.Active = chosen != null;
        if (chosen != null) selectFrame.Transform.Position = chosen.Transform.Position;
    }

    private void OnClick_SelectPlayer_Inside(int playerIndex, bool callOnChange)
    {
        // Compared before selectedIndex is overwritten, or each press would count as a repeat.
        // With player 2 selected, pressing 2 again calls chooseAgain and then still runs the rest.
        if (playerIndex == selectedIndex) Del_DuplicatePlayerClick?.Invoke();
        selectedIndex = playerIndex;
        if (callOnChange) Del_ChangeSelect?.Invoke(playerIndex);
        if (!isTwoStepMode)
        {
            Del_SelectPlayer?.Invoke(selectedIndex);
            return;
        }
        if (playerIndex >= 0 && QuibSlotController.instance is { } marks) marks.SetArrowOnPlayerAndSlotToRipple(playerIndex);
        ShowUseBtn();
    }

    private void ShowUseBtn()
    {
        var isChosen = selectedIndex >= 0;
        // The button can be pressed either way. Without a choice it only looks disabled, and a
        // press shows the warning instead of confirming -1.
        useBtn.SetInteractable(isChosen ? OnClick_Confirm : ShowLifeTimeMsg, interactable: true, showInteractable: isChosen);
    }
}
