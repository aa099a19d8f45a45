/*
 * Redraws the large block from its player's present state. The root panel calls RefreshAll on each
 * block with the index of the acting player; it sets size and dimming, then life and mana through
 * the shared base, the danger frame, the percentages, the buffs and the concede mark. SetData must
 * have run before, since all of it reads ownerPlayer.
 */
using Engine;
using SkiaSharp;

namespace ZarnGame.Battle;

/// <summary>The large block of a player where two play.</summary>
public partial class BattlePlayerInfoPanel : BattlePlayerInfoPanel_Base
{
    [Part] public Image backgroundImage = null!;

    /// <summary>Dims the block while somebody else acts.</summary>
    [Part] public SceneObject maskImage = null!;
    [Part] public Image mPlayerImage = null!;

    /// <summary>For a portrait that moves.</summary>
    public RawImage? playerMontionImage;
    [Part] public Image playerFrameImage = null!;
    [Part] public LocalizationWithParam levelText = null!;
    [Part] public Text NameText = null!;
    public SceneObject? IndangerFrame;
    [Part] public Text ActionOrderText = null!;
    [Part] public UI_ScrollingNumber attackPercentageText = null!;
    [Part] public UI_ScrollingNumber defensePercentageText = null!;
    [Part] public UI_ScrollingNumber cardGrowthRatioText = null!;
    /// <summary>
    /// Scale of the block while another player acts; the acting player's block stands at 1.
    /// </summary>
    public float sizeRatioWhenNotActive = 0.85f;
    public SKColor positiveColor = BattleDisplayUtilities.HEAL_COLOR;
    public SKColor negetiveColor = BattleDisplayUtilities.DAMAGE_COLOR;
    public SceneObject? objConcede;
    public Text? txtConcede;

    public override Image playerImage => mPlayerImage;

    public override void RefreshAll(int currentPlayerIndex)
    {
        var isActing = ownerPlayer.playerIndex == currentPlayerIndex;
        maskImage.Active = !isActing;
        Transform.LocalScale = new(isActing ? 1 : sizeRatioWhenNotActive);
        buffParent.Object.Active = true;
        RefreshCounters();
        // The frame lights at the limit itself, not only below it: with a ratio of 0.25 and 1000
        // maximum life, 250 is enough.
        if (IndangerFrame != null)
            IndangerFrame.Active = GameDefinitions.Instance.SHOW_DANGER_RATIO >= (float)ownerPlayer.currentLife / ownerPlayer.info.maxLife;

        // The percentages come from the running battle's model; without a battle, or if it knows
        // no such player, the block's own player serves.
        var ratios = (ClientBattleControllerBase.Instance?.runtimeModel.getPlayer(ownerPlayer.playerIndex) ?? ownerPlayer).GetAllRatio(EDamageSourceType.Other);
        attackPercentageText.SetNumber(ratios.attackPercentage, OnUpdateNumber: RefreshAtteckTextColor, numFormat: "{0}%");
        // Defence is an offset, so -10 reads 90%.
        defensePercentageText.SetNumber(100 + ratios.defencePercentage, OnUpdateNumber: RefreshDefenseTextColor, numFormat: "{0}%");
        RefreshAllBuff();
        RefreshConcedeArea();
    }

    /// <summary>
    /// Handed to the counter as its update callback: the colour follows the number passed in, not
    /// the final one.
    /// </summary>
    public void RefreshAtteckTextColor(int nowValue) => Colour(attackPercentageText, nowValue);

    public void RefreshDefenseTextColor(int nowValue) => Colour(defensePercentageText, nowValue);

    public override void RefreshConcedeArea()
    {
        var status = ownerPlayer.concedeStatus;
        if (objConcede != null) objConcede.Active = status is not EConcedeStatus.None;
        // The name of the enum member is the localization key, so renaming a member changes the
        // text that is looked up.
        if (txtConcede != null) txtConcede.Content = Localizer.GetLocalization("BattleUIText_Info", $"{status}");
    }

    private void Colour(UI_ScrollingNumber number, int value)
    {
        // 100 is the neutral value: 120 gets the positive colour, 100 white and 80 the negative
        // one.
        if (number.GetComponent<Text>() is { } text) text.Color = value > 100 ? positiveColor : value == 100 ? SKColors.White : negetiveColor;
    }
}
