namespace ZarnGame.Battle;

/// <summary>A chosen card that can't be paid for. No card lists this step: the panel refuses such a card before its cast begins.</summary>
public class BattleBState_CardNoMana : BattleBState_SkillBase;
