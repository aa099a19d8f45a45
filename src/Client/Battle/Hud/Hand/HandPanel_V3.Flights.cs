using System.Collections;
using System.Numerics;
using Engine;

namespace ZarnGame;

// Cards that fly over the screen: played, gained, and those of rivals.
public partial class HandPanel_V3
{
    /// <summary>The pattern of a flying card.</summary>
    public SceneObject? battleCardForAnimationPre;

    /// <summary>The pattern of a rival's card.</summary>
    public SceneObject? replayBattleCardPrefab;

    // Seconds at normal speed
    public float Card_FadeOutTime = 0.25f;
    public float Card_FlyAboveHeadTime = 0.33f;
    public float Card_AfterFlyAboveHead_Delay = 0.5f;
    public float Card_FlyToCenterOfScreenTime = 0.33f;
    public float Card_AfterFlyToCenterOfScreen_Delay = 0.7f;
    public float Card_FlyToHandTime = 0.33f;
    public float Card_AfterFlyToHand_Delay = 0.25f;

    /// <summary>A rival's card appears in the middle of the screen; otherwise at its player.</summary>
    public bool useVer2 = true;

    /// <summary>Where cards were let go, the oldest first.</summary>
    [NotCopied] private readonly Queue<Vector3> cardReleasePoints = new();

    public void SetCardReleasePoint(Vector3 position) => cardReleasePoints.Enqueue(position);

    public void UseCardAnimtion(PlayCardDA play, Action? onFinish) => onFinish?.Invoke();

    public void EnemyUseCardAnimtion(PlayCardDA play, Action? onFinish) => onFinish?.Invoke();

    public void GainCard(GainOneCardDA gain, BattleCharacter character, ECardGetType way, Action? onFinish) => onFinish?.Invoke();
}
