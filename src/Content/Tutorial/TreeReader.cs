/*
 * Builds the tutorial tree from indented text. ReadFile finds the owner of each line by its
 * indent, ReadLine adds what the line describes to that owner, and the files all grow the same
 * root of TreeEntry objects. After the last file the tree is checked, its leaves get their prefab
 * names, and Link copies the sorted children into the nodes that are returned. Linking must come
 * last, since until then only the entries know the children.
 */
using System.Globalization;

namespace ZarnGame.Content;

/// <summary>Merges the files tutorial/*.tree into one tree. Groups with the same name and parent are one group, so a feature can add leaves to any.</summary>
internal static class TreeReader
{
    public static TutorialDataContainer Read(ContentFolder content, List<ContentFault> faults)
    {
        var root = new TreeEntry("", new TutorialDataInternalNode(), "tutorial", 0);
        // The list may hold faults from other content, so only growth during this reading counts.
        // With lines missing, TreeCheck could report a pause whose release merely stood on a
        // faulty line.
        var faultsBefore = faults.Count;
        foreach (var path in content.Files("tutorial", "*.tree")) ReadFile(root, content.Name(path), File.ReadAllLines(path), faults);
        if (faults.Count == faultsBefore) faults.AddRange(TreeCheck.Run(root));

        // The number runs over the whole tree in sorted order, not per group: if the third leaf is
        // named intro, it becomes 002_intro.
        foreach (var (index, entry) in root.Leaves.Index()) ((TutorialDataLeaf)entry.Node).prefabName = $"{index:000}_{entry.Name}";
        return new TutorialDataContainer { treeRoot = (TutorialDataInternalNode)Link(root) };
    }

    private static void ReadFile(TreeEntry root, string file, string[] lines, List<ContentFault> faults)
    {
        // A line belongs to the nearest line above it that is indented less. Below a faulty line the owner is null.
        var open = new Stack<(int Indent, object? Owner)>([(-1, root)]);
        foreach (var (index, line) in lines.Index())
        {
            var text = line.TrimStart();
            if (text is "" or ['#', ..]) continue;
            // Indent counts characters, so a tab weighs as much as one space. After lines at 0, 4
            // and 8, a new line at 4 closes those at 8 and 4 and belongs to the one at 0. The root
            // at -1 is never popped, so the stack can't run empty.
            var indent = line.Length - text.Length;
            while (open.Peek().Indent >= indent) open.Pop();
            object? read = null;
            try
            {
                // With a null owner the line is skipped and pushed as null itself, so a faulty
                // line gives one fault and not one more for each line below it.
                if (open.Peek().Owner is { } owner) read = ReadLine(owner, TutorialSyntax.Words(text), file, index + 1);
            }
            catch (FormatException fault)
            {
                faults.Add(new ContentFault(file, index + 1, fault.Message));
            }
            open.Push((indent, read));
        }
    }

    /// <summary>
    /// The returned object becomes the owner of deeper lines. A condition fits no case as owner, so
    /// nothing may stand below "when", while "then" can nest as long as each action above it is
    /// RunSubFunction. The root has an empty name, which keeps conditions off it.
    /// </summary>
    private static object ReadLine(object owner, string[] words, string file, int line) => (owner, words) switch
    {
        (TreeEntry { Node: TutorialDataInternalNode } parent, ["group", var name, .. var options]) => WithOptions(
            parent.Children.Find(child => child.Name == name && child.Node is TutorialDataInternalNode)
            ?? Add(parent.Children, new TreeEntry(name, new TutorialDataInternalNode(), file, line)), options),
        (TreeEntry { Node: TutorialDataInternalNode } parent, ["leaf", var name, .. var options]) =>
            WithOptions(Add(parent.Children, new TreeEntry(name, new TutorialDataLeaf(), file, line)), options),
        (TreeEntry { Name: not "" } entry, ["when", .. var condition]) => Add(entry.Node.conditions, TutorialSyntax.ReadCondition(condition)),
        (TreeEntry { Node: TutorialDataLeaf leaf }, ["start", .. var action]) => Add(leaf.startActions, TutorialSyntax.ReadAction(action)),
        (TreeEntry { Node: TutorialDataLeaf leaf }, ["finish", .. var action]) => Add(leaf.finishActions, TutorialSyntax.ReadAction(action)),
        (TutorialActionData { actionType: ETutorialActionType.RunSubFunction } run, ["then", .. var action]) =>
            Add(run.triggerActions, TutorialSyntax.ReadAction(action)),
        _ => throw new FormatException($"\"{string.Join(' ', words)}\" can't stand here"),
    };

    /// <summary>
    /// Options of a group that is named again are applied on top of the earlier ones, so the last
    /// file read wins. A value that isn't a number, as in order=abc, also ends in the default case.
    /// </summary>
    private static TreeEntry WithOptions(TreeEntry entry, string[] options)
    {
        foreach (var option in options)
        {
            switch (entry.Node, option.Split('=', 2))
            {
                case (_, ["order", var order]) when int.TryParse(order, CultureInfo.InvariantCulture, out int number): entry.Order = number; break;
                case (_, ["always"]): entry.Node.testMode = EConditionTestRule.AlwaysSuccess; break;
                case (_, ["never"]): entry.Node.testMode = EConditionTestRule.AlwaysFail; break;
                case (_, ["trace"]): entry.Node.DisplayConditionLog = true; break;
                case (TutorialDataLeaf leaf, ["once"]): leaf.OnlyPlayOnce = true; break;
                case (TutorialDataLeaf leaf, ["template", var template]): leaf.template = template; break;
                default: throw new FormatException($"{entry.Name} has no option {option}");
            }
        }
        return entry;
    }

    private static TutorialDataNode Link(TreeEntry entry)
    {
        (entry.Node as TutorialDataInternalNode)?.childList.AddRange(entry.SortedChildren.Select(Link));
        return entry.Node;
    }

    private static T Add<T>(List<T> list, T item)
    {
        list.Add(item);
        return item;
    }
}
