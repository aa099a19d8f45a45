/*
 * Fills the hand's widget for the hero's skill. SetData hands over to SetAsSkillCard, which lets
 * the base store the data and then sets icon, back, mana words and level frames, skipping each
 * part that the template lacks. Whether it takes hits depends on the player's activeSkillCard, not
 * on the card passed in. The New variant is shown even while the skill can't be used.
 */
using Engine;

namespace ZarnGame.Battle;

/// <summary>The hero's skill as a card of the hand, once it is ready.</summary>
public class BattleActiveSkillCard : NextGenerationBattleCard
{
    public Text? manaText;
    public Image? skillIcon;
    public Image? cardback;
    public Image? cardFrame;
    public Image? cardPointFrame;
    public Image? cardBarFrame;
    public Text? cardLevelText;
    public ECardDecorateType decorateType;

    public override ECardFromType eCardFromType => ECardFromType.SkillCard;

    protected virtual string ManaWords => Localizer.GetLocalization("BattleCard", "Free");

    public override void SetData(PlayerBase? player, AbstractZarnCardBase? card, EBattleCard1Type runtimeType, bool useSecretCardBack = false) =>
        SetAsSkillCard(player, card, runtimeType);

    public virtual void SetAsSkillCard(PlayerBase? player, AbstractZarnCardBase? card, EBattleCard1Type runtimeType)
    {
        // Set before the base call, and on the card object itself: CardInfoDisplay gives cost 0 to
        // a card without this flag.
        card?.isFromDeck = true;
        base.SetData(player, card, runtimeType);
        if (player is null || card is null)
        {
            HideCard();
            return;
        }
        if (skillIcon != null && player.characterCard is { } hero) skillIcon.Sprite = SkillIconOf(hero.cardId);
        if (cardback != null) cardback.Sprite = StaticDataGetter.LoadCardBack("SkillCardBackWhite3");
        if (manaText != null) manaText.Content = ManaWords;
        // Read once per SetData, so a later change of IsSkillUsable needs another call to reach
        // the widget.
        SetRaycastTarget(player.activeSkillCard is { IsSkillUsable: true });

        var level = card.cardLevelExcel?.cardLevel ?? 1;
        LevelDecoration.ShowFrames(level, decorateType, cardFrame, cardPointFrame, cardBarFrame);
        LevelDecoration.ShowLevel(cardLevelText, level);
        if (cardLevelText != null) cardLevelText.Color = LevelDecoration.TextColor(level);
    }

    public virtual bool ShouldShow() => player?.activeSkillCard is { IsSkillUsable: true };

    /// <summary>
    /// Null if the hero has no row; SetAsSkillCard then assigns that null as the sprite.
    /// </summary>
    public static Sprite? SkillIconOf(int characterId) =>
        CharCardExtendExcelManager.Instance.GetDataByID(characterId) is { } row ? StaticDataGetter.LoadActiveSkillIcon(row.activeSkillIconName) : null;
}

/// <summary>The same as a card that always stands in the hand.</summary>
public class BattleActiveSkillCardNew : BattleActiveSkillCard
{
    protected override string ManaWords => "0";

    public override bool ShouldShow() => true;

    /// <summary>Skills cost no mana.</summary>
    public override void RefreshMana(PlayerBase caster) { }

    /// <summary>
    /// The base goes first because BattleCardBehaviourBase looks up mouseEvent there, and
    /// InitOnAwake does nothing without one.
    /// </summary>
    protected override void OnCreated()
    {
        base.OnCreated();
        SetCardNowOperateType(EOperateType.Idle);
        InitOnAwake();
    }
}
