/*
 * Holds one node of a RedHintTree, with its children by key; the head has no check function.
 */
namespace ZarnGame.Ui;

public class RedHintTreeNode(string nodeName, ReturnBool? checkFunction, bool isLeaf)
{
    public string nodeName = nodeName;
    public Dictionary<string, RedHintTreeNode> childs = [];
    public ReturnBool? innerRedHintUpdateDelegate = checkFunction;
    public bool isLeaf = isLeaf;
}
