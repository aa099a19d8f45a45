/*
 * Raises attackPercentage for damage whose source is Wonder, using the base's check.
 */
namespace ZarnGame;

public class MissileBaseDamageBuff(SingleBattleStartingBuffDBEntity startGameBuff, int indexList)
    : SourceDamageBuffBase(startGameBuff, indexList, EDamageSourceType.Wonder);
