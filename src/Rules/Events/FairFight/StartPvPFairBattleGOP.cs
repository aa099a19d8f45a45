namespace ZarnGame;

/// <summary>Whether the player may start a fair fight now. It changes nothing.</summary>
/// <param name="fullyCheck">False checks only rating and opening hours, as the lobby does; true also the round and the deck.</param>
/// <param name="additionalDeckCardData">The promoted card, which is put into a copy of the deck.</param>
public class StartPvPFairBattleGOP(int usingDeckKey, bool fullyCheck, AdditionalDeckCardData? additionalDeckCardData) : GameOPBase
{
    public PvPFairFightEventMainDBEntity? currentEvent { get; private set; }

    /// <summary>A copy of the deck, with the promoted card.</summary>
    public DeckDBEntity? usingDeck { get; private set; }

    /// <summary><c>null</c> if the next battle begins a round.</summary>
    public PvPFairFightPlayerMainDBEntity? playerParticipateRecord { get; private set; }
    public int allowLoseTime { get; private set; }

    /// <summary>Whether a fair fight can start now, with a suitable deck. A lost round has to be reset first.</summary>
    public static bool IsOpenTo(PlayerData playerData)
    {
        var start = new StartPvPFairBattleGOP(-1, fullyCheck: false, null);
        return start.check(playerData).IsGeneralSuccsess() && !IsRoundLost(playerData, start.currentEvent!);
    }

    public override GameOPResultCode check(PlayerData playerData)
    {
        if (fullyCheck)
        {
            if (playerData.playerDeck?.GetValueOrDefault(usingDeckKey) is not { } deck) return GameOPResultCode.DeckIndexError;
            usingDeck = new DeckDBEntity(deck);
            usingDeck.UpdateDeckDataByOneAdditionalData(additionalDeckCardData);
        }
        if ((playerData.playerDBEntity?.HighestELO ?? 0) < GameDefinitions.Instance.PVP_FAIR_BATTLE_ELO) return GameOPResultCode.PvPFairFight_ArenaLvNotReach;

        currentEvent = playerData.currentPvPFairFightEvent;
        if (currentEvent is not { EventIsFightable: true } || currentEvent.GetDetailExcel() is not { } rules) return GameOPResultCode.PvPFairFight_EventClose;
        if (!fullyCheck) return GameOPResultCode.Success;

        allowLoseTime = rules.MaxLoseTime;
        playerParticipateRecord = playerData.GetCurrentPvPFairFightRoundData(currentEvent.key);
        if (IsRoundLost(playerData, currentEvent)) return GameOPResultCode.PvPFairFight_LoseTimeReachLimit;
        if (!rules.AllowsHero(usingDeck!.CharacterCardId)) return GameOPResultCode.PvPFairFight_SVIPNotAllow;
        return rules.PromotedCard() is { cardID: var promoted } && usingDeck.CharacterCardId != promoted && !usingDeck.CheckDeckHasSpecificCard(promoted)
            ? GameOPResultCode.PvPFairFight_DidNotBringPromoteCard
            : GameOPResultCode.Success;
    }

    private static bool IsRoundLost(PlayerData playerData, PvPFairFightEventMainDBEntity occurrence) =>
        playerData.GetCurrentPvPFairFightRoundData(occurrence.key)?.thisRoundLoseTime >= occurrence.GetDetailExcel()?.MaxLoseTime;
}
