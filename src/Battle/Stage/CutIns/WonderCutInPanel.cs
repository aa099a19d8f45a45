using Engine;

namespace ZarnGame.Battle;

/// <summary>A band across the screen for a wonder that acts. Battles announce wonders in a row of <see cref="NewCutInPanel"/> instead.</summary>
public class WonderCutInPanel : PassingCutInPanel
{
    [Part] public Image wonderGround = null!;
    [Part] public Image wonderIcon = null!;
    [Part] public Text word_top = null!;
    [Part] public Text word_bot = null!;
    [Part] public Image headIcon = null!;

    public int missleBaseDamage;

    /// <summary>Seconds.</summary>
    public int showTime = 1;

    /// <summary>Only makes the band visible; its pictures and texts are the caller's to set.</summary>
    public void Show(BattleCharacter caster, BattleCharacter owner, EWonderType wonderType, int wonderLevel, List<float> paramList) =>
        container!.Active = true;

    protected override object Stay() => Wait.Seconds(showTime);
}
