/*
 * Draws one candidate and passes a press on to the panel with the player's index. Init must come
 * first, because the colours and the click read the player. SetData then clears the mask and the
 * error, and SetErrorText may put both back. Explain also serves the other two kinds of option, so
 * they all take their texts from one category.
 */
using Engine;

namespace ZarnGame.Battle;

/// <summary>A player who may be chosen in <see cref="PlayerSelectPanelGai"/>.</summary>
[NeedsRect]
public class BattlePlayerSelectOptionGai : Component
{
    public const string sBattlePlayerSelectCategory = "BattlePlayerSelectCategory";

    [Part] public Image playerIcon = null!;

    /// <summary>Covers a player who can't be chosen.</summary>
    [Part] public SceneObject grayMask = null!;
    [Part] public Text playerName = null!;
    [Part] public Text txtErrorText = null!;
    [Part] public Graphic btnFrame = null!;
    [Part] public ButtonAnimationComponent button = null!;
    private Action<int>? onClickCallback;
    [NotCopied] private PlayerBase player = null!;

    /// <summary>Empty when nothing is wrong.</summary>
    public static string Explain(BattlePlayerSelectOption.ErrorCode code) =>
        code is BattlePlayerSelectOption.ErrorCode.None ? "" : Localizer.GetLocalization(sBattlePlayerSelectCategory, $"{code}");

    public void Init(PlayerBase player)
    {
        this.player = player;
        playerIcon.Sprite = PlayerPortraits.Of(player);
        playerName.Content = Text.Escape(player.info.playerAccountName);
    }

    public void SetData(bool isAlly, Action<int>? callback)
    {
        Paint(isAlly);
        onClickCallback = callback;
        button.SetInteractableAndGrey(true);
        grayMask.Active = txtErrorText.Object.Active = false;
    }

    public void DisablePlayer()
    {
        button.SetInteractable(OnClick, interactable: false, showInteractable: true);
        // The side is worked out here from this client's index, while SetData takes it from the
        // caller.
        Paint(player.playerIndex == DisplayerHandler.Instance.thisClientIndex);
        grayMask.Active = true;
    }

    public void SetErrorText(BattlePlayerSelectOption.ErrorCode code)
    {
        // For None the text is switched on but empty, and the player stays selectable.
        txtErrorText.Object.Active = true;
        txtErrorText.Content = Explain(code);
        if (code is not BattlePlayerSelectOption.ErrorCode.None) DisablePlayer();
    }

    /// <summary>
    /// The callback stays in place after a press, so the panel hears a second press on the same
    /// player and can call chooseAgain.
    /// </summary>
    public void OnClick() => onClickCallback?.Invoke(player.playerIndex);

    private void Paint(bool isAlly) => btnFrame.Color = playerName.Color = txtErrorText.Color = PlayerOptions.ColorOf(player, isAlly);
}
