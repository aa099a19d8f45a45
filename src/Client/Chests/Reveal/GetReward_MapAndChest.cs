using Engine;

namespace ZarnGame.Client;

/// <summary>The ground of a reveal, and the chest's drop onto it.</summary>
[NeedsRect]
public class GetReward_MapAndChest : Component
{
    private const string DefaultChestType = "silver";

    [Part] public GetReward_Chest nowUsingChest = null!;
    [Part] public ParticleSystem dust = null!;
    [Part] public Text chestName = null!;
    [NotCopied] public Action? jumpFinishCallback;

    public Animator anim => GetComponent<Animator>()!;

    /// <summary>False once the screen was switched off for a battle, which resets the animators.</summary>
    public bool HasStarted => !anim.IsInState("Default");

    public void Init(ChestDBEntity? chestBaseData)
    {
        var type = chestBaseData?.mainExcel ?? ChestMainExcelManager.Instance.GetDataByID(DefaultChestType)!;
        nowUsingChest.Init(type);
        chestName.Content = type.chestName;
    }

    public void StartJump()
    {
        this.Restart();
        anim.JumpTo("StartJump");
        AudioManager.Instance.PlaySound(SoundEvent.ChestEnter);
    }

    /// <summary>Clip event.</summary>
    public void Land() => dust.Play();

    /// <summary>Clip event.</summary>
    public void FinishMoving()
    {
        nowUsingChest.FinishMoving();
        jumpFinishCallback?.Invoke();
    }

    /// <summary>The chest makes room for the cards.</summary>
    public void MoveDown()
    {
        if (anim.IsInState("StartJump")) anim.SetTrigger("MoveDown");
    }

    public void Leave()
    {
        anim.ResetTrigger("MoveDown");
        anim.Play("Leave");
    }
}
