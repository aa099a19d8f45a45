using Engine;

namespace ZarnGame.Ui;

/// <summary>Rolls from the number shown to a new one.</summary>
public class UI_ScrollingNumber : Component
{
    /// <summary>The text on the same object, if the template names no other.</summary>
    public Text? numberText;

    /// <summary>Plays "Jump" while the number rolls, and "Stop" after it.</summary>
    public Animator? animator;
    public float animationTime = 1;
    public float delayTime;

    /// <summary>Stands around the number: "+{0}".</summary>
    [NotCopied] protected string numFormat = "";

    /// <summary>Receives every value while the number rolls.</summary>
    [NotCopied] public Action<int>? OnUpdateNumber;
    [NotCopied] public Action? OnFinishUpdate;
    [NotCopied] private bool isNewScrolling;
    [NotCopied] private bool isFirstSetValue = true;
    [NotCopied] private bool shouldJump;
    [NotCopied] private bool isJumping;
    [NotCopied] private float jumpingTime;
    [NotCopied] private float currentAnimationTime;

    // Amounts have more digits than a float keeps.
    [NotCopied] private double currentValue = -1;
    [NotCopied] private double savedStartValue = -1;
    [NotCopied] private double savedEndValue = -1;

    /// <summary>The first number shows at once, and then counts up from 0.</summary>
    public void SetNumber(double target, bool shouldJump = false, Action<int>? OnUpdateNumber = null, string numFormat = "", Action? finishCallBack = null)
    {
        Take(OnUpdateNumber, numFormat);
        OnFinishUpdate = finishCallBack;
        if (isFirstSetValue)
        {
            isFirstSetValue = false;
            currentValue = 0;
            savedEndValue = target;
            Write(target);
        }
        savedStartValue = currentValue;
        if (target == savedEndValue && isNewScrolling) return;

        currentAnimationTime = 0;
        this.shouldJump = shouldJump;
        isNewScrolling = true;
        jumpingTime = delayTime;
        savedEndValue = target;
    }

    /// <param name="toInt">Else one decimal shows.</param>
    public void SetNumberForce(double target, Action<int>? OnUpdateNumber = null, string numFormat = "", bool toInt = true)
    {
        Take(OnUpdateNumber, numFormat);
        StopScrolling();
        isFirstSetValue = false;
        currentValue = savedStartValue = savedEndValue = target;
        Write(target, toInt ? "0" : "0.0");
    }

    public void SetAnimationTime(float animationTime, float delayTime)
    {
        this.animationTime = animationTime;
        this.delayTime = delayTime;
    }

    /// <summary>The number stays where it is.</summary>
    public void StopScrolling()
    {
        isNewScrolling = false;
        EndJump();
    }

    /// <summary>There is no queue: a new target replaces the old one immediately.</summary>
    public void ClearQueue() { }

    public void SetText(string text)
    {
        if (numberText == null) numberText = GetComponent<Text>();
        if (numberText != null) numberText.Content = numFormat == "" ? text : string.Format(numFormat, text);
    }

    protected override void OnCreated()
    {
        if (animator == null) animator = GetComponent<Animator>();
    }

    protected override void OnFrame()
    {
        if (!isNewScrolling) return;
        currentAnimationTime += Object.World.Clock.FrameTime;
        if (currentAnimationTime < jumpingTime) return;
        if (shouldJump)
        {
            shouldJump = false;
            isJumping = animator is { HasDefinition: true } && animator.SetTrigger("Jump");
        }

        var share = animationTime > 0 ? Math.Min((currentAnimationTime - jumpingTime) / animationTime, 1) : 1;
        currentValue = share < 1 ? savedStartValue + (share * (savedEndValue - savedStartValue)) : savedEndValue;
        if (share >= 1) StopScrolling();
        Write(currentValue);
        OnUpdateNumber?.Invoke((int)currentValue);
        if (share >= 1) OnFinishUpdate?.Invoke();
    }

    private void Take(Action<int>? onUpdate, string format)
    {
        if (onUpdate is not null) OnUpdateNumber = onUpdate;
        if (format != "") numFormat = format;
    }

    private void EndJump()
    {
        if (isJumping && animator!.IsActiveAndEnabled) animator.SetTrigger("Stop");
        isJumping = false;
    }

    private void Write(double number, string format = "0") => SetText(number.ToString(format));
}
