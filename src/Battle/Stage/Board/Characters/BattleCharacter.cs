using Engine;

namespace ZarnGame.Battle;

/// <summary>A player's token: the figure and everything attached to it. <see cref="RigBattleCharacter"/> adds the look and the sorting order.</summary>
public partial class BattleCharacter : ZarnGameObject
{
    private const float MOVE_SPEED_ACCELERATION_RATIO = 5;
    private const float MIN_MOVE_SPEED_ACCELERATION = .5f;

    private PlayerBase? mPlayerBaseData;

    [Part] public Animator? animator;
    public CharacterAnimEventReciever? eventReciever;

    /// <summary>Where things hover over the head.</summary>
    [Part] public Transform headPos = null!;

    /// <summary>Where gods and chests are.</summary>
    [Part] public Transform godPos = null!;
    [Part] public Transform vehiclePos = null!;

    /// <summary>Where the figure stands: off the slot's middle while it shares the slot with others.</summary>
    public Transform? footPos;

    /// <summary>Where effects on the player are; made when the token starts.</summary>
    public Transform? playerEffectPos;
    public bool shouldShowArrow = true;
    public CharacterArrow? CharacterArrow;

    /// <summary>Draws the figure.</summary>
    public Renderer? rigMeshRenderer;
    public RoleTokenAccessory? roleTokenAccessory;

    /// <summary>The player whom the token shows; set by <see cref="SetPlayerData"/> before the token is used.</summary>
    public PlayerBase playerBaseData => mPlayerBaseData!;

    /// <summary>The player's slot; <c>null</c> before the token is set up and while the player is off the board.</summary>
    protected MapGridSlot? Slot => mPlayerBaseData?.currentSlot;

    /// <summary>From 0, standing, to 1.</summary>
    public float currentSpeed { get; private set; }

    public float targetSpeed { get; private set; }

    public virtual void SetPlayerData(PlayerBase data) => mPlayerBaseData = data;

    public virtual void TurnStart() { }

    public virtual void TurnEnd() { }

    /// <summary>Turns the figure to the camera in full light, for the end of the battle.</summary>
    public virtual void FaceAudience()
    {
    }

    public virtual void EnterBattle(StartPointData pos)
    {
        SetToZarnGamePosition(pos.x, pos.y);
    }

    /// <summary>The token speeds up or slows down to it.</summary>
    public void SetApproximationSpeed(float speed) => targetSpeed = Math.Clamp(speed, 0, 1);

    public void SetDirectSpeed(float speed)
    {
        targetSpeed = Math.Clamp(speed, 0, 1);
        SetSpeed(targetSpeed);
    }

    public void SetSpeed(float speed)
    {
        currentSpeed = speed;
        if (animator != null) animator.SetFloat("Speed", speed);
    }

    public void HideOrShowCharacterRig(bool visible)
    {
        if (rigMeshRenderer != null) rigMeshRenderer.Enabled = visible;
    }

    /// <summary>Hides the figure with all that it wears, such as ice, while something else takes its place.</summary>
    public void SetCharAndBuffRigVisible(bool visible)
    {
        foreach (var effect in list_attachEffect) effect.Object.Active = visible;
        if (currentVehicle != null) currentVehicle.SetVisible(visible);
        if (rigMeshRenderer != null) rigMeshRenderer.Object.Active = visible;
        if (visible) TakeHeldPose();
    }

    protected override void OnCreated()
    {
        if (eventReciever == null) return;
        eventReciever.OnAttackTrigger = OnAttackTrigger;
        eventReciever.OnAttackFinish = OnAttackFinish;
        rigMeshRenderer = eventReciever.GetComponent<Renderer>();
    }

    protected override void OnStarted()
    {
        if (animator == null) return;
        playerEffectPos = new SceneObject(nameof(playerEffectPos), animator.Transform).Transform;
        playerEffectPos.Rotation = System.Numerics.Quaternion.Identity;
    }

    protected override void OnFrame() => UpdateSpeed(Clock.FrameTime);

    private void UpdateSpeed(float seconds)
    {
        if (IsAbout(currentSpeed, targetSpeed)) return;
        var change = Math.Max(Math.Abs(targetSpeed - currentSpeed) * MOVE_SPEED_ACCELERATION_RATIO, MIN_MOVE_SPEED_ACCELERATION) * seconds;
        SetSpeed(currentSpeed > targetSpeed ? Math.Max(currentSpeed - change, 0) : Math.Min(currentSpeed + change, targetSpeed));
    }

    private static bool IsAbout(float a, float b) =>
        Math.Abs(a - b) < Math.Max(1e-6f * Math.Max(Math.Abs(a), Math.Abs(b)), 8 * float.Epsilon);
}
