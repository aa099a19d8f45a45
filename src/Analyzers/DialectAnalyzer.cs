/*
 * Reports style faults as warnings, judging from the syntax tree and the max_line_length setting
 * without binding anything. Two actions take a whole tree: CheckLines goes through its text lines,
 * and CheckDeclarations passes each member to FindFault. The others are called for single nodes:
 * assignments, interpolated strings, and the statements that can carry another statement without
 * braces. CheckLines and CheckEmbedded both get their limit from LineLimit and do nothing without
 * one. No state is kept between callbacks, as they may run concurrently.
 */
using System.Collections.Immutable;
using System.Linq;
using Microsoft.CodeAnalysis;
using Microsoft.CodeAnalysis.CSharp;
using Microsoft.CodeAnalysis.CSharp.Syntax;
using Microsoft.CodeAnalysis.Diagnostics;

namespace Analyzers;

/// <summary>
/// Holds the code to the dialect of <c>.editorconfig</c>. It reads syntax only: the SDK's style analysers
/// check some of the same, but take longer than the compilation itself.
/// </summary>
[DiagnosticAnalyzer(LanguageNames.CSharp)]
public sealed class DialectAnalyzer : DiagnosticAnalyzer
{
    private static readonly DiagnosticDescriptor Accessibility = Rule("TF0101", "State the accessibility of this member");
    private static readonly DiagnosticDescriptor BlockNamespace = Rule("TF0102", "Use a file-scoped namespace");
    private static readonly DiagnosticDescriptor StaticPrefix = Rule("TF0103", "Name the field without the prefix s_");
    private static readonly DiagnosticDescriptor TestName = Rule("TF0104", "Name the test in upper camel case, without underscores");
    private static readonly DiagnosticDescriptor LongLine = Rule("TF0105", "The line is longer than max_line_length");
    private static readonly DiagnosticDescriptor TupleOfAssignments = Rule("TF0106", "Write one assignment a line; a tuple is for swapping values");
    private static readonly DiagnosticDescriptor Count = Rule("TF0107", "Use Counts.Times, which writes counts the same on every screen");
    private static readonly DiagnosticDescriptor LooseStatement = Rule("TF0109", "There is room for the statement in the line of its if, else or loop");

    /// <summary>
    /// A new descriptor has to be listed here as well: Roslyn rejects a reported diagnostic whose
    /// descriptor the analyzer doesn't declare.
    /// </summary>
    public override ImmutableArray<DiagnosticDescriptor> SupportedDiagnostics =>
        ImmutableArray.Create(Accessibility, BlockNamespace, StaticPrefix, TestName, LongLine, TupleOfAssignments, Count, LooseStatement);

    public override void Initialize(AnalysisContext context)
    {
        context.ConfigureGeneratedCodeAnalysis(GeneratedCodeAnalysisFlags.None);
        context.EnableConcurrentExecution();
        context.RegisterSyntaxTreeAction(CheckLines);
        context.RegisterSyntaxTreeAction(CheckDeclarations);
        context.RegisterSyntaxNodeAction(CheckAssignment, SyntaxKind.SimpleAssignmentExpression);
        context.RegisterSyntaxNodeAction(
            CheckEmbedded, SyntaxKind.IfStatement, SyntaxKind.ElseClause, SyntaxKind.ForEachStatement, SyntaxKind.ForStatement, SyntaxKind.WhileStatement);
        context.RegisterSyntaxNodeAction(CheckText, SyntaxKind.InterpolatedStringExpression);
    }

    /// <summary>
    /// The message is title and message format in one, and the reports pass no arguments, so it
    /// must read well without placeholders.
    /// </summary>
    private static DiagnosticDescriptor Rule(string id, string message) =>
        new(id, message, message, "Style", DiagnosticSeverity.Warning, isEnabledByDefault: true);

    private static void CheckLines(SyntaxTreeAnalysisContext context)
    {
        if (LineLimit(context.Options, context.Tree) is not { } limit) return;
        foreach (var line in context.Tree.GetText(context.CancellationToken).Lines)
        {
            // The span leaves out the line break, and a line of exactly the limit passes. A long
            // line that begins inside a token started further up is skipped too.
            if (line.Span.Length <= limit) continue;
            // A line break inside a raw string would change the string.
            if (context.Tree.GetRoot(context.CancellationToken).FindToken(line.Start).SpanStart < line.Start) continue;
            context.ReportDiagnostic(Diagnostic.Create(LongLine, Location.Create(context.Tree, line.Span)));
        }
    }

    /// <summary>
    /// The options are asked for each tree, so folders can have different limits. A missing
    /// setting, or one that isn't a whole number, gives null and turns the callers' checks off.
    /// </summary>
    private static int? LineLimit(AnalyzerOptions options, SyntaxTree tree) =>
        options.AnalyzerConfigOptionsProvider.GetOptions(tree).TryGetValue("max_line_length", out var setting) && int.TryParse(setting, out var limit)
            ? limit
            : null;

    /// <summary>Compares what the line would be with what the file has.</summary>
    private static void CheckEmbedded(SyntaxNodeAnalysisContext context)
    {
        var statement = context.Node switch
        {
            IfStatementSyntax choice => choice.Statement,
            ElseClauseSyntax otherwise => otherwise.Statement,
            ForEachStatementSyntax loop => loop.Statement,
            ForStatementSyntax loop => loop.Statement,
            WhileStatementSyntax loop => loop.Statement,
            _ => null,
        };
        // Only simple statements are asked to move up. A block, a nested loop or the if of an
        // "else if" ends the check here.
        if (statement is not (ExpressionStatementSyntax or ReturnStatementSyntax or ThrowStatementSyntax or BreakStatementSyntax or ContinueStatementSyntax
            or YieldStatementSyntax)) return;
        if (LineLimit(context.Options, context.Node.SyntaxTree) is not { } limit) return;

        var lines = context.Node.SyntaxTree.GetText(context.CancellationToken).Lines;
        var before = statement.GetFirstToken().GetPreviousToken();
        var (head, body) = (lines.GetLineFromPosition(before.Span.End), lines.GetLineFromPosition(statement.SpanStart));
        // Joining must be a plain removal of one line break. So the body has to start on the very
        // next line and end on it, and the head has to end right at its last token: a comment
        // after the closing parenthesis rules the report out.
        if (head.LineNumber + 1 != body.LineNumber || head.End != before.Span.End || statement.Span.End > body.End) return;
        // The 1 is the space that replaces the line break. A head of 30 characters with its
        // indentation and a body of 40 make 71, reported if the limit is 71 or more. The body is
        // measured to the end of its line, so a comment behind it counts.
        if (head.Span.Length + 1 + (body.End - statement.SpanStart) <= limit) context.ReportDiagnostic(Diagnostic.Create(LooseStatement, statement.GetLocation()));
    }

    private static void CheckDeclarations(SyntaxTreeAnalysisContext context)
    {
        // The walk enters only files, namespaces and types. That saves going through method
        // bodies, and it leaves out enum members, which take no accessibility.
        var members = context.Tree.GetRoot(context.CancellationToken)
            .DescendantNodes(node => node is CompilationUnitSyntax or BaseNamespaceDeclarationSyntax or TypeDeclarationSyntax)
            .OfType<MemberDeclarationSyntax>();
        foreach (var member in members)
        {
            if (FindFault(member) is { } rule) context.ReportDiagnostic(Diagnostic.Create(rule, member.GetLocation()));
        }
    }

    private static void CheckAssignment(SyntaxNodeAnalysisContext context)
    {
        if (context.Node is not AssignmentExpressionSyntax { Left: TupleExpressionSyntax left, Right: TupleExpressionSyntax right } assignment) return;
        // A constructor written as an expression has room for just one, so "=> (X, Y) = (x, y)" is
        // accepted there.
        if (assignment.Parent is ArrowExpressionClauseSyntax { Parent: ConstructorDeclarationSyntax }) return;
        var targets = left.Arguments.Select(argument => argument.Expression).Where(target => target is not DeclarationExpressionSyntax).ToList();
        // One target that is read on the right is enough to pass as a swap: (a, b) = (b, a) is
        // accepted, (a, b) = (1, 2) is reported. Variables declared in the tuple are no targets,
        // so a tuple of declarations alone passes.
        if (targets.Count == 0 || targets.Any(target => IsReadIn(right, target))) return;
        context.ReportDiagnostic(Diagnostic.Create(TupleOfAssignments, assignment.GetLocation()));
    }

    private static void CheckText(SyntaxNodeAnalysisContext context)
    {
        var parts = ((InterpolatedStringExpressionSyntax)context.Node).Contents;
        // A count needs the sign first and a value after it: $"x{n}" and $" x {n}" are reported,
        // while $"{n}x" and $"x2 {n}" are not.
        if (parts.Count < 2 || parts[0] is not InterpolatedStringTextSyntax start) return;
        if (start.TextToken.ValueText.Trim() is "x" or "X" or "×") context.ReportDiagnostic(Diagnostic.Create(Count, context.Node.GetLocation()));
    }

    /// <summary>
    /// Compares spelling, not symbols. The name behind a dot belongs to another object, so in (p.x,
    /// 0) the x doesn't count as reading a target x, but p.x does count for a target p.x.
    /// </summary>
    private static bool IsReadIn(SyntaxNode values, ExpressionSyntax target) =>
        values.DescendantNodes().Any(node => node.IsEquivalentTo(target) && !(node.Parent is MemberAccessExpressionSyntax access && access.Name == node));

    /// <summary>
    /// Gives at most one fault a member, the first that matches. A field with the prefix and no
    /// accessibility is reported for the prefix first; a method with underscores that is no test
    /// falls through to the accessibility check.
    /// </summary>
    private static DiagnosticDescriptor? FindFault(MemberDeclarationSyntax member) => member switch
    {
        NamespaceDeclarationSyntax => BlockNamespace,
        FieldDeclarationSyntax field when field.Declaration.Variables.Any(variable => HasStaticPrefix(variable.Identifier.Text)) => StaticPrefix,
        MethodDeclarationSyntax method when method.Identifier.Text.Contains("_") && IsTest(method) => TestName,
        _ => CanHaveAccessibility(member) && !member.Modifiers.Any(StatesAccessibility) ? Accessibility : null,
    };

    // Names such as s_IntroCategory are contracts and keep their spelling.
    private static bool HasStaticPrefix(string name) => name.Length > 2 && name.StartsWith("s_") && char.IsLower(name[2]);

    private static bool IsTest(MethodDeclarationSyntax method) =>
        method.AttributeLists.SelectMany(list => list.Attributes).Any(attribute => attribute.Name.ToString() is "Fact" or "Theory");

    /// <summary>
    /// Partial is enough because another part of the type may state the accessibility, and file is
    /// itself a statement of who can see the type.
    /// </summary>
    private static bool StatesAccessibility(SyntaxToken modifier) =>
        SyntaxFacts.IsAccessibilityModifier(modifier.Kind()) || modifier.Kind() is SyntaxKind.PartialKeyword or SyntaxKind.FileKeyword;

    /// <summary>
    /// Excludes what the language lets nobody annotate, such as static constructors and explicit
    /// interface implementations, and interface members, which are public by default. Kinds not
    /// named here, such as operators and finalizers, aren't checked.
    /// </summary>
    private static bool CanHaveAccessibility(MemberDeclarationSyntax member) => member switch
    {
        { Parent: InterfaceDeclarationSyntax } => false,
        // A block of extension members is a type without a name.
        TypeDeclarationSyntax { Identifier.Text: "" } => false,
        MethodDeclarationSyntax method => method.ExplicitInterfaceSpecifier is null,
        BasePropertyDeclarationSyntax property => property.ExplicitInterfaceSpecifier is null,
        ConstructorDeclarationSyntax constructor => !constructor.Modifiers.Any(SyntaxKind.StaticKeyword),
        _ => member is BaseTypeDeclarationSyntax or BaseFieldDeclarationSyntax or DelegateDeclarationSyntax,
    };
}
