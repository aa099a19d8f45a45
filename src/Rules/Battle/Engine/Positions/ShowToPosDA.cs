/*
 * Hands its placement values to AppearAtDA and adds the player and target to the log, such as
 * "[player = 1, to (3,4)]".
 */
namespace ZarnGame;

/// <summary>A vanished player appears; see <see cref="DisapearDA"/>.</summary>
public class ShowToPosDA(int playerIndex, int x, int y, EDirection eDirection, bool isSkill, bool shouldShowDest, string specialEffName)
    : AppearAtDA(playerIndex, x, y, eDirection, isSkill, shouldShowDest, specialEffName)
{
    public bool IsPlayed;

    public override string GetDALog() => base.GetDALog() + $"[player = {playerIndex}, to ({x},{y})]";
}
