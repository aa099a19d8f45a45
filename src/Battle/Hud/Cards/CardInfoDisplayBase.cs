using Engine;

namespace ZarnGame.Battle;

/// <summary>A card's face, filled from the tables: picture, rarity, cost, and small marks for its kind, target and direction.</summary>
public abstract class CardInfoDisplayBase : Component
{
    /// <summary>The sign of the card's kind.</summary>
    public Image? _background;
    public Image? _icon;
    public Text? _nameText;
    public Text? _manaText;

    // Whom it aims at
    public SceneObject? _grid;
    public SceneObject? _self;
    public SceneObject? _rival;
    public SceneObject? _both;

    /// <summary>How far its effect reaches around the target.</summary>
    public Text? _targetText;

    public SceneObject? _left;
    public SceneObject? _right;

    // What kind it is
    public SceneObject? _move;
    public SceneObject? _dice;
    public SceneObject? _attack;
    public SceneObject? _skill;

    /// <summary>What it does, as a number.</summary>
    public Text? _numberText;

    /// <summary>The frame tells the rarity.</summary>
    public Image? _rariryIcon;

    /// <summary>Counts the set-ups: one that was overtaken by another has no say any more.</summary>
    [NotCopied] private int setUps;

    [field: NotCopied]
    public CardInfoDefaultDecoder Decoder
    {
        get => field ?? CardInfoDefaultDecoder.Default;
        set;
    }

    /// <summary>Ends when the pictures are in place.</summary>
    public virtual async Task SetUpDisplay(CardInfo cardInfo)
    {
        if (cardInfo.CardEntity is not { } row) return;
        if (!await SetBase(row)) return;
        if (_nameText != null) _nameText.Content = row.cardName;
        SetType(row.CardDisplayType, row.DealsDamage);
        RefreshNumbers(cardInfo);
        SetTarget(row);
        SetDirection(row.areaRule);
    }

    /// <summary>Writes cost and value again; buffs change both while a card is held.</summary>
    public void RefreshNumbers(CardInfo cardInfo)
    {
        if (_manaText != null && CostOf(cardInfo) is { } cost) _manaText.Content = $"{cost}";
        SetNumber(cardInfo);
    }

    /// <returns><c>null</c> if the card has no level row.</returns>
    protected virtual int? CostOf(CardInfo cardInfo) => cardInfo.CardLevelEntity?.manaCost;

    protected virtual void SetNumber(CardInfo cardInfo) { }

    /// <returns>Whether this card is still the one to show.</returns>
    private async Task<bool> SetBase(BaseCardExcelEntity row)
    {
        var own = ++setUps;
        var isSkill = row.cardType == ECardType.ActiveSkill;
        CardLooks.Show(_rariryIcon, !isSkill);
        Decoder = isSkill ? CardInfoPlayerSkillDecoder.Default : CardInfoBattleDecoder.Default;

        var pictures = await Task.WhenAll(
            Decoder.GetBackGroundSprite(row.CardDisplayType), Decoder.GetIconSprite(row.imageName), Decoder.GetRarity(row.rarityType));
        if (own != setUps || this == null) return false;
        if (_background != null) _background.Sprite = pictures[0];
        if (_icon != null) _icon.Sprite = pictures[1];
        if (_rariryIcon != null) _rariryIcon.Sprite = pictures[2];
        return true;
    }

    /// <summary>The mark stands before the number, so a skill whose number is damage has the attacks' mark.</summary>
    private void SetType(ECardDisplayType type, bool isDamage)
    {
        var isAttack = type == ECardDisplayType.Attack || (type == ECardDisplayType.Skill && isDamage);
        CardLooks.Show(_move, type == ECardDisplayType.Move);
        CardLooks.Show(_dice, type == ECardDisplayType.Dice);
        CardLooks.Show(_attack, isAttack);
        CardLooks.Show(_skill, type == ECardDisplayType.Skill && !isAttack);
        CardLooks.Show(_numberText, type is ECardDisplayType.Attack or ECardDisplayType.Skill);
    }

    private void SetTarget(BaseCardExcelEntity row)
    {
        var target = row.targetType;
        CardLooks.Show(_rival, target == EBattleTargetType.EnemyPlayer);
        CardLooks.Show(_self, target == EBattleTargetType.Self);
        CardLooks.Show(_both, target is EBattleTargetType.AnyPlayer or EBattleTargetType.AllyPlayer);
        CardLooks.Show(_grid, target is EBattleTargetType.AnySpace or EBattleTargetType.EmptySpace);
        CardLooks.Show(_targetText, row.areaDistance != 0);
        if (_targetText != null) _targetText.Content = $"{row.areaDistance}";
    }

    private void SetDirection(EDistanceRule rule)
    {
        var isBoth = rule is EDistanceRule.FrontAndRear or EDistanceRule.FrontAndRear_NoSelf;
        CardLooks.Show(_left, isBoth || rule is EDistanceRule.Rear or EDistanceRule.Rear_NoSelf);
        CardLooks.Show(_right, isBoth || rule is EDistanceRule.Front or EDistanceRule.FullMap or EDistanceRule.Front_NoSelf);
    }
}
