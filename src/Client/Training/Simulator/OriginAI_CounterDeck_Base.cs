/*
 * Generates an AI player from an elo, a strength and the character to counter. GenerateAIInfo
 * passes on its parameters with the win indicator that the subclass fixed: 3, 2.5 or 2.
 * GenerateAIInfoWithWinIndicator asks the dispatcher for a row, then for a deck that fits it, and
 * copies both into the player info.
 */
namespace ZarnGame.Client;

/// <summary>Makes players whose deck is built against the other seat's character; the higher the win indicator, the stronger.</summary>
public abstract class OriginAI_CounterDeck_Base(float winIndicator) : AIGeneratorBase
{
    private readonly AIDispatcher aiDispatcher = new();

    public override BattlePlayerInfoAndAI GenerateAIInfo(GenerateAIInfoParam param) =>
        GenerateAIInfoWithWinIndicator(param.elo, winIndicator, param.otherCharId);

    /// <summary>
    /// Takes the strength as an argument, so a caller can choose one other than the subclass's.
    /// </summary>
    public BattlePlayerInfoAndAI GenerateAIInfoWithWinIndicator(int elo, float strength, int characterToCounter)
    {
        // Has to come first, because the deck is generated from this row.
        var row = aiDispatcher.GenerateFakeAIExcelByElo(elo, strength);
        var ai = aiDispatcher.GetFixStrengthAIDeck(row, elo, strength, characterToCounter);
        // The four elo fields take the row's AI_ELO and not the elo argument, and the portrait
        // follows the character in the generated deck.
        var info = new BattlePlayerInfo
        {
            playerAccountId = row.personalityID,
            AIBehaviorID = row.personalityID,
            portraitID = ai.deck.CharacterCardId,
            startingMana = GameDefinitions.Instance.BATTLE_STARTING_MANA,
            playerDeck = new DeckDBEntity(ai.deck),
            elo = row.AI_ELO, afterELO = row.AI_ELO, highestELO = row.AI_ELO, ladderELo = row.AI_ELO,
            playerAccountLevel = row.AccountLv,
            isAI = true,
            connectAIType = ConnectAIType.PvAI,
            lifeRatio = (int)row.lifeRatio,
            forceMaxLife = row.forceLife,
            thisBattleArenaLv = -1,
            playerCardsLevelTable = ai.playerOwnCard.ToDictionary(static card => card.Key, static card => card.Value.CardLevel),
        };
        info.SetWonderSkin(null);
        return new BattlePlayerInfoAndAI(info, ai.aiData);
    }
}

public sealed class OriginAI_StrongCounterDeck_Generator() : OriginAI_CounterDeck_Base(3);

public sealed class OriginAI_MiddleCounterDeck_Generator() : OriginAI_CounterDeck_Base(2.5f);

public sealed class OriginAI_WeakCounterDeck_Generator() : OriginAI_CounterDeck_Base(2);
