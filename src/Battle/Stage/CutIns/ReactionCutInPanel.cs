/*
 * Makes its container visible and, once the show animation is over, waits showTime seconds before
 * the base class hides it; Show leaves pictures and words as they are.
 */
using Engine;

namespace ZarnGame.Battle;

/// <summary>A card that answered another.</summary>
public class ReactionCutInPanel : PassingCutInPanel
{
    [Part] public Image cardIcon = null!;
    [Part] public Text word_top = null!;
    [Part] public Text word_bot = null!;
    [Part] public Image headIcon = null!;
    public int showTime = 1;

    public void Show(BattleCharacter caster, BattleCharacter? receiver, int cardId, int cardLevel) => container!.Active = true;

    protected override object Stay() => Wait.Seconds(showTime);
}
