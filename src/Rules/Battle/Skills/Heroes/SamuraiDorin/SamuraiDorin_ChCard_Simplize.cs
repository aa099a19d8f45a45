/*
 * Runs AreaStrikeSkillBase with the slash of SamuraiDorin_ChCard.
 */
namespace ZarnGame;

public class SamuraiDorin_ChCard_Simplize() : AreaStrikeSkillBase(SamuraiDorin_ChCard.slashName);
