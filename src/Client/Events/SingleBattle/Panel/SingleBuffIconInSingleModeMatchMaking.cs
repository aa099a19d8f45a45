/*
 * Shows a buff's icon with a mark over it, and passes presses to onPressDele. SetData picks the
 * mark's picture and hides the mark, so SetCheckMark has to come after it.
 */
using Engine;

namespace ZarnGame.Client;

[NeedsRect]
public class SingleBuffIconInSingleModeMatchMaking : Component
{
    [Part] private BattleSingleBuffIcon icon = null!;
    [Part] private Image objCheckMark = null!;
    [Part] private Sprite tickSprite = null!;

    /// <summary>Takes the tick's place when a banned card is in the deck.</summary>
    [Part] private Sprite warningSprite = null!;

    [NotCopied] public VariableAbilityBuffBase? buff;
    [NotCopied] public Action<SingleBuffIconInSingleModeMatchMaking>? onPressDele;

    public void SetData(VariableAbilityBuffBase shown)
    {
        buff = shown;
        Object.Active = true;
        objCheckMark.Sprite = shown is BanCardClass ? warningSprite : tickSprite;
        SetCheckMark(false);
        icon.ShowPictures(shown, shown.GetBuffIconExcel());
    }

    public void SetCheckMark(bool isOn) => objCheckMark.Object.Active = isOn;

    public void OnPress()
    {
        // A press before SetData has given a buff, or with no listener, does nothing.
        if (buff is not null) onPressDele?.Invoke(this);
    }
}
