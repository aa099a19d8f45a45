/*
 * Carries the card's name to the confirm view and its yes or no back; UICardDiceCommand adds
 * player and number.
 */
namespace ZarnGame.Battle;

/// <summary>Shall the card be used?</summary>
public class UICardConfirmCommand : IUICardCommand
{
    public string CardName = "";

    /// <summary>The answer.</summary>
    public bool IsConfirm;

    public virtual bool IsNeedAlert { get; set; }

    public virtual bool IsCommandFine => IsConfirm;

    public static UICardConfirmCommand Create() => new();

    public virtual void Use() { }
}
