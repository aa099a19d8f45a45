/*
 * Keeps a player's win, loss and tie counts for an arena level, with the state of the gifts for
 * rising and for losing. AddRecord counts one battle at a time, while Absorb overwrites the
 * progress with that of another record. The total is computed from the three counts and so can't
 * drift from them.
 */
using ProtoBuf;

namespace Morvia.Game.EntityData;

/// <summary>A player's battles in one arena.</summary>
[ProtoContract]
public class PlayerArenaDataDBEntity
{
    public int Key { get; set; }
    public string PlayerKey { get; set; } = "";
    public int arenaLevel { get; set; }
    public int winCount { get; set; }
    public int loseCount { get; set; }
    public int tieCount { get; set; }
    public bool arenaUpGiftSeen { get; set; }
    public DateTime lastArenaUpGiftSeenTime { get; set; }
    /// <summary>The losses when the gift for losing was last considered.</summary>
    public int prevCheckLoseCount { get; set; }
    public bool arenaLoseGiftSeen { get; set; }
    public DateTime lastArenaLoseGiftSeenTime { get; set; }
    public bool hasGetHomelandBackground { get; set; }

    public int arenaTotalCount => winCount + loseCount + tieCount;

    /// <summary>
    /// A result other than these three changes no count, and so leaves the total alone too.
    /// </summary>
    public void AddRecord(EBattleResult result)
    {
        if (result == EBattleResult.Win) winCount++;
        else if (result == EBattleResult.Lose) loseCount++;
        else if (result == EBattleResult.Tie) tieCount++;
    }

    /// <summary>
    /// Replaces and does not add: 3 wins absorbing 5 become 5, not 8. Key, PlayerKey and
    /// hasGetHomelandBackground keep their values.
    /// </summary>
    public void Absorb(PlayerArenaDataDBEntity other)
    {
        arenaLevel = other.arenaLevel;
        winCount = other.winCount;
        loseCount = other.loseCount;
        tieCount = other.tieCount;
        arenaUpGiftSeen = other.arenaUpGiftSeen;
        lastArenaUpGiftSeenTime = other.lastArenaUpGiftSeenTime;
        prevCheckLoseCount = other.prevCheckLoseCount;
        arenaLoseGiftSeen = other.arenaLoseGiftSeen;
        lastArenaLoseGiftSeenTime = other.lastArenaLoseGiftSeenTime;
    }

    public override string ToString() =>
        $"PlayerKey={PlayerKey}, arenaLevel={arenaLevel}, arenaUpGiftSeen ={arenaUpGiftSeen}, loseCount ={loseCount}, prevCheckLoseCount ={prevCheckLoseCount}";
}
