/*
 * Carries a time scale without a duration; ending it takes another action.
 */
namespace ZarnGame;

public class TimeControlDA : DisplayActionBase
{
    public float timeScale = 1;

    public TimeControlDA(float timeScale) => this.timeScale = timeScale;
}
