using Engine;

namespace ZarnGame.Ui;

/// <summary>Asks whether a red hint is due, and what stands in it.</summary>
public delegate bool ReturnBool(out string stringToShowInHint, out Sprite? spriteToShow, out int priority);

/// <summary>The red hints of a feature, from the whole down to its parts.</summary>
public class RedHintTree(string cateName)
{
    public RedHintTreeNode head = new(cateName, null, isLeaf: false);
}
