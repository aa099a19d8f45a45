namespace ZarnGame.Battle;

/// <summary>The place of the card that a widget shows.</summary>
public enum EBattleCard1Type
{
    None = 0,
    Hand = 1,
    Deck = 2,
    SlotDeckTopCard = 3,
    SlotDeckDeckCard = 4,
    Discard = 5,
    Animation = 6,
    /// <summary>The skill button while the skill is ready.</summary>
    ActiveSkill = 10,
    /// <summary>The skill button while it cools down.</summary>
    InactiveSkill = 11,
    /// <summary>The skill as a card of the hand.</summary>
    ActiveSkillCard = 12,
}
