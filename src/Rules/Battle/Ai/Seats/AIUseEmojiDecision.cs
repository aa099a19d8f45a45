namespace ZarnGame;

/// <summary>
/// Decides when a computer player sends an emoji: angry after heavy damage, happy after a run of actions, sad when a player may die. At most one until
/// the next throw.
/// </summary>
public class AIUseEmojiDecision
{
    private const int Percent = 100;

    private int m_index = -1;
    private BattlePlayerInfo? m_info;
    private AIUsingEmojiExcelEntity m_habits = new();
    private int m_damage;
    private int m_actions;
    private bool m_isSent;

    private int ArenaLevel => m_info == null ? 1 : ArenaExcelManager.Instance.GetDataByELO(m_info.elo, EArenaType.Standard)?.arenaLv ?? 1;

    /// <summary>Without a row of its own the player hardly ever sends anything.</summary>
    /// <param name="personalityId">For a computer account, whose info names none.</param>
    public void SetDataIsAI(int playerIndex, BattlePlayerInfo info, string? personalityId = null)
    {
        m_index = playerIndex;
        m_info = info;
        if (AI_PersonalityExcelManager.Instance.GetDataByID(personalityId ?? info.AIBehaviorID) is { } personality)
            m_habits = AIUsingEmojiExcelManager.Instance.GetUsingExcelByLevelAndType(ArenaLevel, personality.deckStrength) ?? m_habits;
    }

    /// <returns>The emoji's id, empty for none, and the seconds until it is shown.</returns>
    public (string Emoji, float Wait) CheckDamageEmoji(DisplayActionBase action)
    {
        if (FindDamage(action)?.finalDamage is not { damageType: EDamageType.NormalDamage } damage || damage.receiverIndex != m_index) return ("", 0);
        m_damage += damage.getFinalValue();
        return m_damage < m_habits.damageThreshold ? ("", 0) : Send(EEmojiType.Angry, m_habits.damageChance);
    }

    private static ReceiveDamageDA? FindDamage(DisplayActionBase action) =>
        action as ReceiveDamageDA ?? action.mSubActions?.Select(FindDamage).FirstOrDefault(static damage => damage != null);

    public (string Emoji, float Wait) HandleLethal() => Send(EEmojiType.Sad, m_habits.lethalChance);

    public (string Emoji, float Wait) CheckPIACount(PlayerInputActionBase pia)
    {
        if (pia.playerIndex != m_index) return ("", 0);
        var isNewStart = pia is RollDicePIAction or PlayerStartTurnPIAction or StartTurnPIAction;
        m_actions = isNewStart ? 0 : m_actions + 1;
        if (isNewStart)
        {
            m_isSent = false;
            m_damage = 0;
        }
        return m_actions < m_habits.comboCount ? ("", 0) : Send(EEmojiType.Happy, m_habits.comboChance);
    }

    private (string, float) Send(EEmojiType mood, int chance)
    {
        if (m_isSent || chance < RandomGenerator.nextInt(0, Percent) || GetRandomEmojiByType(mood) is not { } emoji) return ("", 0);
        m_isSent = true;
        var wait = RandomGenerator.nextInt(m_habits.delaySecondLowerBound, Math.Max(m_habits.delaySecondLowerBound, m_habits.delaySecondUpperBound));
        return (emoji, (float)wait / Percent);
    }

    /// <summary>Picks an emoji that a player of this hero level and arena could own.</summary>
    private string? GetRandomEmojiByType(EEmojiType mood)
    {
        var rewards = CharCardLevelExcelManager.Instance.GetLegealRewardByLevel(m_info?.characterCard?.cardLevel ?? 0);
        var heroes = BaseCardExcelManager.Instance.GetDataListBelowArenaLvWithRarity(ECardType.Character, ArenaLevel).ConvertAll(static card => card.id);
        return RandomGenerator.GetRandomOneElementFromList(MotionEmojiExcelManager.Instance
            .SelectSpecificEmojiByType(RewardContentExcelManager.Instance.GetEmojiConentByStrList(rewards), mood)
            .FindAll(emoji => heroes.Contains(emoji.belongRole)))?.emojiID;
    }
}
