using Engine;

namespace ZarnGame.Client;

// The life of a leaf's object.
public partial class TutorialRuntimeManager
{
    [NotCopied] private TutorialTreeLeaf? shownLeaf;
    [NotCopied] private bool isFinishing;

    public TutorialTreeLeaf? currentLeaf => shownLeaf == null ? null : shownLeaf;

    public TutorialTreeLeaf? GetNextLeaf()
    {
        while (DFS_GetNextViableLeaf() is { } data)
        {
            if (GetLeafObject(data) is { } leaf) return leaf;
            Log.Error($"The tutorial leaf {data.prefabName} has no template {data.template}");
            skipped.Add(data);
        }
        return null;
    }

    /// <summary>A new copy of the leaf's template; <c>null</c> if that is missing or is no leaf.</summary>
    public TutorialTreeLeaf? GetLeafObject(TutorialDataLeaf leafData)
    {
        if (StaticDataGetter.LoadTutorialObjct(leafData.template) is not { } template || template.GetComponent<TutorialTreeLeaf>() == null) return null;
        var copy = SceneObject.Instantiate(template, Transform);
        copy.Name = leafData.prefabName;
        var leaf = copy.GetComponent<TutorialTreeLeaf>()!;
        leaf.dataLeaf = leafData;
        return leaf;
    }

    /// <summary>Makes the leaf current, in place of any other, and runs its start actions.</summary>
    public void RunLeafFunction(TutorialTreeLeaf leaf)
    {
        DropLeaf();
        shownLeaf = leaf;
        if (Run(leaf.dataLeaf.startActions)) return;
        // The action that would have ended it may not have run.
        skipped.Add(leaf.dataLeaf);
        ForceToFinishLeaf();
    }

    /// <summary>Finishes the current leaf whatever its conditions say. The tree is rechecked in the next frame.</summary>
    public void ForceToFinishLeaf()
    {
        FinishLeaf();
        shouldUpdate = true;
    }

    /// <summary>Goes on without the current leaf's finish actions.</summary>
    public void ForceToNextLeaf()
    {
        DropLeaf();
        shouldUpdate = true;
    }

    /// <summary>Finishes a leaf that could never end by itself, and skips it until the next login.</summary>
    public void AbandonLeaf(string reason)
    {
        if (currentLeaf is not { } leaf) return;
        Log.Error($"The tutorial leaf {leaf.Name} can't go on: {reason}");
        skipped.Add(leaf.dataLeaf);
        ForceToFinishLeaf();
    }

    public void DestroyCurrentLeaf()
    {
        DropLeaf();
        shouldUpdate = false;
    }

    private void FinishLeaf()
    {
        if (isFinishing || currentLeaf is not { dataLeaf: var data }) return;
        isFinishing = true;
        if (!Run(data.finishActions)) skipped.Add(data);
        isFinishing = false;
        if (data.OnlyPlayOnce) ClientDataController.Instance.clientLocalData.tempFlagTable.TryAdd(data.prefabName, "true");
        DropLeaf();
    }

    private void DropLeaf()
    {
        if (currentLeaf is not { } leaf) return;
        shownLeaf = null;
        // Destruction waits for the frame's end; until then its routines and click targets would still work.
        leaf.Object.Active = false;
        Destroy(leaf.Object);
    }
}
