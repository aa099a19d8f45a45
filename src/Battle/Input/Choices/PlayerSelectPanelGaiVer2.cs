using System.Numerics;
using Engine;

namespace ZarnGame.Battle;

/// <summary>Asks which player a card shall hit, with a button over each head. The caller closes it.</summary>
public partial class PlayerSelectPanelGaiVer2 : UIPopupBase
{
    [Part] public BattlePlayerSelectOptionGaiForOverHead playerOptionPrefab = null!;
    [Part] public AimedCardView cardView = null!;
    [Part] public Text descripText = null!;

    /// <summary>Offered when only one can be meant.</summary>
    public SceneObject? quickConfirmButton;
    private Action<int>? Del_SelectPlayer;
    private Action<int>? Del_ChangeSelect;
    private Action? Del_DuplicatePlayerClick;
    [NotCopied] private readonly Dictionary<int, BattlePlayerSelectOptionGaiForOverHead> allPlayerOptions = [];
    [NotCopied] private int selectedIndex = -1;
    [NotCopied] private int quickSelectPlayerIndex = -1;

    /// <summary>The player whose button lies under the pointer.</summary>
    public int? HoveredPlayer
    {
        get
        {
            if (Pointer.Over is not { } over) return null;
            foreach (var (player, option) in allPlayerOptions)
            {
                if (!option.IsDisable && over.Transform.IsChildOf(option.Transform)) return player;
            }
            return null;
        }
    }

    /// <param name="heads">Stage positions, one for each candidate.</param>
    /// <param name="choose">Receives the player's index, or -1.</param>
    /// <param name="changeSelect">Receives the highlighted player, and -1 at the end.</param>
    /// <param name="errors">The players who can't be chosen, with the reason.</param>
    /// <param name="isTwoStepMode">A single candidate isn't offered for a quick answer.</param>
    /// <param name="chooseAgain">Called when the selected player is pressed again.</param>
    public void SetData(
        IReadOnlyList<PlayerBase> candidates, PlayerBase asking, string cardText, IReadOnlyList<Vector3> heads, Action<int>? choose, Action<int>? changeSelect,
        IReadOnlyDictionary<int, BattlePlayerSelectOption.ErrorCode>? errors, bool isTwoStepMode, Action? chooseAgain)
    {
        AutoHideByBlackBackground = false;
        InitPlayersData(candidates, heads);
        Del_SelectPlayer = choose;
        Del_ChangeSelect = changeSelect;
        Del_DuplicatePlayerClick = chooseAgain;
        descripText.Content = cardText;
        foreach (var player in candidates)
        {
            var option = allPlayerOptions[player.playerIndex];
            if (candidates.Count > 2) option.SetDataMultiplePlayer(OnClick_SelectPlayer);
            else option.SetData(player.IsAllyOf(asking), OnClick_SelectPlayer);
            if (errors is not null && errors.TryGetValue(player.playerIndex, out var error)) option.SetErrorText(error);
        }
        OfferOnlyChoice(isTwoStepMode);
        OnClick_SelectPlayer_Inside(PlayerOptions.FirstChoice(candidates, errors), callOnChange: false);
    }

    /// <summary>A press on a head is the answer.</summary>
    public void OnClick_SelectPlayer(int playerIndex)
    {
        OnClick_SelectPlayer_Inside(playerIndex, callOnChange: true);
        OnClick_Confirm();
    }

    public void Onclick_QuickConfirm() => OnClick_SelectPlayer(quickSelectPlayerIndex);

    public void OnClick_Confirm()
    {
        Del_SelectPlayer?.Invoke(selectedIndex);
        Del_ChangeSelect?.Invoke(-1);
    }

    public void OnClick_Cancel()
    {
        Del_SelectPlayer?.Invoke(-1);
        Del_ChangeSelect?.Invoke(-1);
    }

    public override void OnPress_SmartphonePrev() => OnClick_Cancel();

    private void OnClick_SelectPlayer_Inside(int playerIndex, bool callOnChange)
    {
        if (playerIndex == selectedIndex) Del_DuplicatePlayerClick?.Invoke();
        selectedIndex = playerIndex;
        if (callOnChange) Del_ChangeSelect?.Invoke(playerIndex);
    }

    private void OfferOnlyChoice(bool isTwoStepMode)
    {
        if (quickConfirmButton == null) return;
        var free = allPlayerOptions.Where(static option => !option.Value.IsDisable).Take(2).ToList();
        quickConfirmButton.Active = !isTwoStepMode && free.Count == 1 && ClientBattleControllerBase.Instance is not { IsLesson: true };
        if (quickConfirmButton.Active) quickSelectPlayerIndex = free[0].Key;
    }
}
