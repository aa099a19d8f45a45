/*
 * Raises attackPercentage for damage whose source is CharacterSkill, using the base's check.
 */
namespace ZarnGame;

public class ActiveSkillDamageBuff(SingleBattleStartingBuffDBEntity startGameBuff, int indexList)
    : SourceDamageBuffBase(startGameBuff, indexList, EDamageSourceType.CharacterSkill);
