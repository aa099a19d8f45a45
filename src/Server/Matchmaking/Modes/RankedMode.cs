/*
 * Runs the ladder duel, with a developers' path on which two special deck keys stand for a kind of
 * opponent. Admit turns such a key into a wish in otherParams, Accepts keeps its owner apart from
 * other people, and MakeOpponent reads it.
 */
namespace ZarnGame.Server;

/// <summary>The duel for the standard ladder. On a developers' server the <see cref="TesterDecks"/> choose the kind of opponent.</summary>
public sealed class RankedMode() : BattleMode(EGameMode.PvP)
{
    public override EBattleConclusionParam? RatingFlag => EBattleConclusionParam.ELO_Normal;

    public override GameOPResultCode Admit(StartMatchmakingRequest request, StartMatchmakingResponse response, Account sender)
    {
        var input = request.mmInputData!;
        // Drops what the client sent, so a one-element list can only come from the branch below.
        input.otherParams = [];
        if (input.usingDeckKey is TesterDecks.AgainstAI or TesterDecks.AgainstComputerAccount)
        {
            if (!Server.Options.ForDevelopers) return GameOPResultCode.ThisFunctionIsNotExist;
            input.otherParams = [$"{input.usingDeckKey}"];
            // The tester key names no deck, so a real one must replace it before the base check
            // and the entry use it.
            input.usingDeckKey = sender.Data.KeyOrFirstDeck(sender.Player.LastUsedDeckID, EDeckType.Normal);
        }
        return base.Admit(request, response, sender);
    }

    /// <summary>
    /// MatchQueue asks in both directions, so a wish on either side rules out the pair.
    /// </summary>
    public override bool Accepts(ZezMM_MatchingData searcher, ZezMM_MatchingData other) => searcher.otherParams is not [_] && base.Accepts(searcher, other);

    /// <summary>The first arenas leave more time to read the cards.</summary>
    public override void Arrange(BattleSetting setting, List<Participant> participants)
    {
        setting.turnTimeSetting!.basicTurnTime = ArenaOf(participants).turnTime;
        base.Arrange(setting, participants);
    }

    public override Participant MakeOpponent(IReadOnlyList<Participant> seated) =>
        seated[0].Entry.otherParams is [var wish] && wish == $"{TesterDecks.AgainstAI}" ? MakePersonality(seated) : base.MakeOpponent(seated);
}
