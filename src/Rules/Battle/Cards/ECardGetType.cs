namespace ZarnGame;

/// <summary>How a card was gained.</summary>
public enum ECardGetType
{
    Block = 0,
    Wonder = 1,
    Skill = 2,
    Card = 3,
    Robber = 4,
    NPC = 5,
    DicewrightActiveSkill = 10,
    Pipkin_Mafia_PassiveSkill = 11,
}
