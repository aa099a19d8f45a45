namespace ZarnGame.Client;

/// <summary>Shows nothing: skills play no part on the reward map.</summary>
public class SkillCooldownDAHandler_RewardMap : ClientDAHandlerBase_RewardMap<SkillCooldownDA>;
