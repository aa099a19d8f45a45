/*
 * Separates skills from other cards: CardDescription rates ActiveSkill values as CharacterSkill.
 */
namespace ZarnGame;

public enum ECardType
{
    Normal,
    Character,
    ActiveSkill,
}
