namespace ZarnGame.Client;

/// <param name="otherCharId">The character of the seat to counter; 0 if there is none.</param>
public readonly record struct GenerateAIInfoParam(int elo, int otherCharId);

/// <summary>Where the learner listens.</summary>
public readonly record struct AIInputParam(string addressIp, int port);

/// <summary>Makes the player and the decision maker of one <see cref="AIType"/>. By default both come from a strong personality.</summary>
public abstract class AIGeneratorBase
{
    public virtual BattlePlayerInfoAndAI GenerateAIInfo(GenerateAIInfoParam param)
    {
        var personality = RandomGenerator.GetRandomOneElementFromList(GetAllStrongAI(param.elo))
            ?? throw new InvalidOperationException("The personality table has no strong computer player");
        var player = BattlePlayerInfo.GetAIPlayerInfo(personality.personalityID, ignoreExcelLv: false, EAICardUsageLimit.Rank4);
        player.battlePlayerInfo.AIBehaviorID = personality.personalityID;
        player.battlePlayerInfo.elo = personality.AI_ELO;
        return player;
    }

    public void InitAIDecisionMaker(BattlePlayerInfo info, AIInputParam param, LocalAIBattleInput seat)
    {
        // Counter decks and default bots have no personality row.
        var personality = AI_PersonalityExcelManager.Instance.GetDataByID(info.AIBehaviorID) is null
            ? AIPlayerData.OfBot()
            : BattlePlayerInfo.GetAIPlayerInfo(info.AIBehaviorID, ignoreExcelLv: false, EAICardUsageLimit.Rank4).aIPlayerData;
        seat.aiDecisionMaker = CreateDecisionMaker(param);
        if (seat.aiDecisionMaker is null) seat.InitDecisionMakerAndSetAI(personality);
        else seat.aiDecisionMaker.Init(personality);
    }

    /// <summary>The strong personalities that meet players of this rating or, if there are none, those whose range is nearest.</summary>
    public static List<AI_PersonalityExcelEntity> GetAllStrongAI(int elo) =>
    [
        .. AI_PersonalityExcelManager.Instance.GetList()
            .Where(static row => row is { deckStrength: EAIDeckStrengh.Strong, isOpen: true })
            .GroupBy(row => Math.Max(0, Math.Max(row.MinMeetELO - elo, elo - row.MaxMeetELO)))
            .MinBy(static byDistance => byDistance.Key) ?? Enumerable.Empty<AI_PersonalityExcelEntity>(),
    ];

    /// <summary><c>null</c> takes the class that the personality's row names.</summary>
    protected virtual AbstractAIDecisionMakerBaseClass? CreateDecisionMaker(AIInputParam param) => null;
}

public sealed class OriginAI_Generator : AIGeneratorBase;

public sealed class OriginAI_OldTimeBomb : AIGeneratorBase
{
    protected override AbstractAIDecisionMakerBaseClass CreateDecisionMaker(AIInputParam param) => new AIDecisionMakerV2_OldTimeBomb();
}

public sealed class MLAI_Generator : AIGeneratorBase
{
    protected override AbstractAIDecisionMakerBaseClass CreateDecisionMaker(AIInputParam param) => new ML_Minion_AIDecisionMaker(param.addressIp, param.port);
}
