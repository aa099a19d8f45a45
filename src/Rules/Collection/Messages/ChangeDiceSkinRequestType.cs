/*
 * Selects which kind of skin a dice skin change concerns; Dice is the default.
 */
namespace Morvia.Game.Relay.Operations;

public enum ChangeDiceSkinRequestType
{
    Dice = 0,
    WonderSkin = 1,
}
