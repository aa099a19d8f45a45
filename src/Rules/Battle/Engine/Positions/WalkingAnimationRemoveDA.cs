/*
 * Names a walking animation and an index, for the display to remove it.
 */
namespace ZarnGame;

public class WalkingAnimationRemoveDA : DisplayActionBase
{
    public string animationName;
    public int index;

    public WalkingAnimationRemoveDA(string animationName, int index)
    {
        this.animationName = animationName;
        this.index = index;
    }
}
