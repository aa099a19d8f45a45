/*
 * Draws a candidate's button and decides what a press on it does. PlayerSelectPanelGaiVer2 makes
 * it and calls Init, then SetData for up to two candidates or SetDataMultiplePlayer for more, and
 * last SetErrorText for a player with an error. IsDisable and IsPointless keep the outcome: the
 * panel passes over disabled options for hovering and for the quick answer, and OnClick reads
 * both.
 */
using Engine;

namespace ZarnGame.Battle;

/// <summary>A button over the head of a player who may be chosen. One who can't be chosen says why.</summary>
[NeedsRect]
public class BattlePlayerSelectOptionGaiForOverHead : Component
{
    [Part] public Image outButtonImage = null!;
    [Part] public Image playerIcon = null!;
    [Part] public Image playerFrame = null!;
    [Part] public Text playerName = null!;
    [Part] public Text txtErrorText = null!;

    /// <summary>Frame and body by side where two play, and by player index where more do.</summary>
    [Part] public Sprite allyFrameSprite = null!;
    [Part] public Sprite rivalFrameSprite = null!;
    [Part] public List<Sprite> listFrameSprite = [];
    [Part] public Sprite allyBtnSprite = null!;
    [Part] public Sprite rivalBtnSprite = null!;
    [Part] public List<Sprite> listBtnSprite = [];
    [Part] public ButtonAnimationComponent button = null!;
    private Action<int>? onClickCallback;
    [NotCopied] private PlayerBase player = null!;
    [NotCopied] private string errorText = "";

    [field: NotCopied]
    public bool IsDisable { get; private set; }

    /// <summary>The card would do nothing to the player. Whoever asks decides whether it may be wasted.</summary>
    [field: NotCopied]
    public bool IsPointless { get; private set; }

    public void Init(PlayerBase player)
    {
        this.player = player;
        IsDisable = false;
        playerIcon.Sprite = PlayerPortraits.Of(player);
        playerName.Content = Text.Escape(player.info.playerAccountName);
    }

    public void SetData(bool isAlly, Action<int>? callback)
    {
        outButtonImage.Sprite = isAlly ? allyBtnSprite : rivalBtnSprite;
        playerFrame.Sprite = isAlly ? allyFrameSprite : rivalFrameSprite;
        Enable(callback);
    }

    public void SetDataMultiplePlayer(Action<int>? callback)
    {
        // The remainder keeps a high index inside the list: with four sprites, player 5 gets
        // sprite 1. An empty list would fail here with a division by zero.
        outButtonImage.Sprite = listBtnSprite[player.playerIndex % listBtnSprite.Count];
        playerFrame.Sprite = listFrameSprite[player.playerIndex % listFrameSprite.Count];
        Enable(callback);
    }

    public void DisablePlayer()
    {
        // Only grey is set and the callback stays, since OnClick still has to explain the error or
        // let a pointless choice through.
        button.SetGrey(true);
        IsDisable = true;
        playerName.Color = BattleDisplayUtilities.BATTLE_INFO_GRAY_COLOR.Lighter(0.7f);
    }

    public void SetErrorText(BattlePlayerSelectOption.ErrorCode code)
    {
        txtErrorText.Object.Active = true;
        txtErrorText.Content = errorText = BattlePlayerSelectOptionGai.Explain(code);
        // NoEffect ends with both flags set, because DisablePlayer follows; the other errors set
        // only IsDisable.
        IsPointless = code is BattlePlayerSelectOption.ErrorCode.NoEffect;
        if (code is not BattlePlayerSelectOption.ErrorCode.None) DisablePlayer();
    }

    public void OnClick()
    {
        // A player with OutOfRange gets the message and no callback, while one with NoEffect
        // reaches the callback like a free player.
        if (IsDisable && !IsPointless) OverlapUIManager.Instance.ShowLifeTimeMessage(errorText);
        else onClickCallback?.Invoke(player.playerIndex);
    }

    /// <summary>
    /// Both ways of setting data end here. The error is hidden again, so SetErrorText has to come
    /// afterwards.
    /// </summary>
    private void Enable(Action<int>? callback)
    {
        onClickCallback = callback;
        button.SetInteractableAndGrey(true);
        txtErrorText.Object.Active = false;
    }
}
