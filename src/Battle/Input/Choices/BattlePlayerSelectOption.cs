/*
 * Shows one player as a button with a name, a frame for the side and room for the reason why the
 * player can't be chosen. PlayerSelectPanel calls Init when it makes the option, SetData to arm it
 * for a question and then SetErrorText where an error applies. SetData enables the button again,
 * so an error set before it would be lost.
 */
using Engine;
using SkiaSharp;

namespace ZarnGame.Battle;

/// <summary>One option of <see cref="PlayerSelectPanel"/>. It can be chosen once.</summary>
[NeedsRect]
public class BattlePlayerSelectOption : Component
{
    /// <summary>Why a player can't be chosen.</summary>
    public enum ErrorCode
    {
        /// <summary>
        /// Explain looks the text up by the member's name, not its number, so renaming a member
        /// changes the key.
        /// </summary>
        None = 0,
        NotValid = 10,
        OutOfRange = 20,
        IsFreeze = 30,
        IsDeath = 40,
        NoEffect = 50,
    }

    private static readonly SKColor Off = new(128, 128, 128);

    [Part] public Image playerIcon = null!;
    [Part] public Text playerName = null!;
    [Part] public SceneObject allyFrame = null!;
    [Part] public SceneObject rivalFrame = null!;
    [Part] public ButtonAnimationComponent button = null!;
    [Part] public SceneObject objErrorArea = null!;
    [Part] public Text txtErrorText = null!;
    private Action<int>? onClickCallback;
    [NotCopied] private PlayerBase player = null!;

    public int PlayerIndex => player.playerIndex;

    public void Init(PlayerBase player)
    {
        this.player = player;
        playerIcon.Sprite = PlayerPortraits.Of(player);
        playerName.Content = Text.Escape(player.info.playerAccountName);
        objErrorArea.Active = false;
    }

    public void SetData(bool isAlly, Action<int>? callback)
    {
        // PlayerSelectPanel passes true only for the player who asks, so the other candidates get
        // the rival frame.
        allyFrame.Active = isAlly;
        rivalFrame.Active = !isAlly;
        playerName.Color = isAlly ? BattleDisplayUtilities.BATTLE_INFO_ALLY_COLOR : BattleDisplayUtilities.BATTLE_INFO_RIVAL_COLOR;
        onClickCallback = callback;
        button.SetInteractableAndGrey(true);
        objErrorArea.Active = false;
    }

    public void SetErrorText(ErrorCode code)
    {
        objErrorArea.Active = code is not ErrorCode.None;
        txtErrorText.Content = BattlePlayerSelectOptionGai.Explain(code);
        if (code is not ErrorCode.None) DisablePlayer();
    }

    public void DisablePlayer()
    {
        button.SetInteractableAndGrey(false);
        playerName.Color = Off;
    }

    public void OnClick()
    {
        // The callback is cleared before it is called, so a second click does nothing until
        // SetData runs again, and a callback that itself calls SetData keeps the new one.
        var answer = onClickCallback;
        onClickCallback = null;
        answer?.Invoke(PlayerIndex);
    }
}
