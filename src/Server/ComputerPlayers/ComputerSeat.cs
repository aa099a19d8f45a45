namespace ZarnGame.Server;

/// <summary>The usual computer seat, prepared for a thread that has no frames: it thinks inside the call.</summary>
internal sealed class ComputerSeat : LocalAIBattleInput
{
    /// <param name="looksAhead">False swaps the look-ahead, which is too slow for a whole battle while somebody waits, for the usual opponent.</param>
    public ComputerSeat(BattlePlayerInfo info, string personalityId, bool looksAhead = true)
    {
        var personality = new AIPlayerDataPlusDeck(personalityId, ignoreExcelLv: false, shouldShuffle: false).aiData;
        personality.cardUsageLimit = info.aiCardUsageLimit;
        InitDecisionMakerAndSetAI(personality);
        if (aiDecisionMaker is AIDecisionMakerMiniMaxTree && !looksAhead) (aiDecisionMaker = new AIDecisionMakerBaseV2()).Init(personality);
        (aiDecisionMaker as AIDecisionMakerMiniMaxTree)?.ThinkAtOnce();
    }

    public override void WaitingDiscard(PlayerBase targetPlayer, SelectDiscardDA question)
    {
        if (controller.dataModel.players[ownPlayer.playerIndex].GetPlayerFirstCardInHand() is { } card) Discard(card.controlIndex, isFromSlotDeck: false);
    }
}
