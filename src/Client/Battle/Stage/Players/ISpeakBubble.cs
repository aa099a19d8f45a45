using Engine;

namespace ZarnGame;

/// <summary>What a character says, shown over his token.</summary>
public interface ISpeakBubble
{
    void SetAnchor(Transform anchor);

    void Initial(PlayerBase player);

    /// <param name="dialogIndex">0 says nothing.</param>
    void SetDialog(int dialogIndex);
}
