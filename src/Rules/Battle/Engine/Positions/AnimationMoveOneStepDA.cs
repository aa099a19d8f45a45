/*
 * Carries the data for one step of a named animation from a start cell to an end cell. It
 * overrides nothing, so executing or undoing it does only what DisplayActionBase does.
 */
namespace ZarnGame;

public class AnimationMoveOneStepDA : DisplayActionBase
{
    public int startX;
    public int startY;
    public int endX;
    public int endY;
    public string animationName;
    public int playerIndex = -1;
    /// <summary>
    /// Null when the creator gave no play time.
    /// </summary>
    public int? PlayTime;
    public int index;

    public AnimationMoveOneStepDA(
        string animationName, int startX, int startY, int endX, int endY, int playerIndex, int index, int? playTime = null)
    {
        this.animationName = animationName;
        this.startX = startX;
        this.startY = startY;
        this.endX = endX;
        this.endY = endY;
        this.playerIndex = playerIndex;
        this.index = index;
        PlayTime = playTime;
    }
}
