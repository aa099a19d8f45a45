using Engine;

namespace ZarnGame.Battle;

/// <summary>A player's block beside the board, as far as the stage needs it: gains fly to its counters.</summary>
public interface IPlayerBlock
{
    /// <summary><c>null</c> if the block doesn't show life.</summary>
    Transform? LifeIcon { get; }

    Transform? ManaIcon { get; }

    Transform? Portrait { get; }

    /// <summary>What it covers: itself, then its buffs.</summary>
    IEnumerable<RectTransform> Parts { get; }

    /// <summary>The next change of its numbers waits for flying icons.</summary>
    /// <param name="gapTime">Seconds during which they arrive.</param>
    /// <param name="reachTime">Seconds until the first one does.</param>
    void ExpectGain(float gapTime, float reachTime);

    void ShowEmoji(string emojiID);
}
